Pod::Spec.new do |s|
  s.name = 'OrvantaCookies'
  s.version = '1.0.0'
  s.summary = 'The cookies of all web views'
  s.homepage = 'https://seller.orvanta.test'
  s.license = 'UNLICENSED'
  s.author = 'Orvanta'
  s.source = { :git => '' }
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
