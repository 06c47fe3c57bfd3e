// One sun, a blue sky above, a warm ground below; mixed in linear light.
in vec3 worldNormal;
in vec3 sunPlace;
in vec4 paint;
in float shine;

uniform sampler2D shadows;
uniform vec2 shadowTexel;
uniform vec3 toSun;
uniform vec3 toEye;
uniform vec3 sunLight;
uniform vec3 skyLight;
uniform vec3 groundLight;

out vec4 pixel;

float sunReaching()
{
    float lit = 0.0;
    for (int x = -1; x <= 1; x++)
        for (int y = -1; y <= 1; y++)
            lit += step(sunPlace.z - 0.0006, texture(shadows, sunPlace.xy + vec2(x, y) * shadowTexel).r);
    return lit / 9.0;
}

void main()
{
    vec3 facing = normalize(worldNormal);
    vec3 base = pow(paint.rgb, vec3(2.2));
    float wrapped = smoothstep(-0.15, 0.85, dot(facing, toSun));
    vec3 ambient = mix(groundLight, skyLight, facing.y * 0.5 + 0.5);
    float rim = pow(1.0 - max(dot(facing, toEye), 0.0), 3.0) * 0.12;
    vec3 light = ambient + sunLight * wrapped * sunReaching() + rim;
    vec3 color = base * mix(light, vec3(1.6), shine);
    color = color / (1.0 + color * 0.25);
    pixel = vec4(pow(color, vec3(1.0 / 2.2)) * paint.a, paint.a);
}
