// Mixes light and shadow, then rolls bright colours off gently.
in vec3 inShade;
in vec3 inSun;
in vec3 sunPlace;
in vec3 floorPlace;
in float opacity;

uniform sampler2DShadow shadows;
uniform sampler2D floorShade;
uniform vec2 shadowTexel;

out vec4 pixel;

const float ShadeHeight = 0.7;          // metres above the floor at which its shade has gone
const vec2 ShadeStrength = vec2(0.35, 0.5);

float sunReaching()
{
    float lit = 0.0;
    for (int x = -1; x <= 1; x += 2)
        for (int y = -1; y <= 1; y += 2)
            lit += texture(shadows, vec3(sunPlace.xy + vec2(x, y) * shadowTexel, sunPlace.z));
    return lit * 0.25;
}

float skyReaching()
{
    float near = clamp(1.0 - floorPlace.y / ShadeHeight, 0.0, 1.0);
    return 1.0 - near * dot(texture(floorShade, floorPlace.xz).rg, ShadeStrength);
}

void main()
{
    vec3 light = inShade * skyReaching() + inSun * sunReaching();
    light = light / (1.0 + light * 0.25);
    pixel = vec4(pow(light, vec3(1.0 / 2.2)) * opacity, opacity);
}
