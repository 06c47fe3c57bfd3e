// Mixes light and shadow, then rolls bright colours off gently.
centroid in vec3 inShade;
centroid in vec3 inSun;
in vec3 sunPlace;
in vec3 floorPlace;
in float opacity;

uniform sampler2DShadow shadows;
uniform sampler2D floorShade;
uniform vec2 shadowTexel;

out vec4 pixel;

const float ShadeHeight = 0.7;          // metres above the floor at which its shade has gone
const vec2 ShadeStrength = vec2(0.4, 0.55);
const float SunDimming = 0.45;          // soft shade would vanish in the sun if that did not dim with it

// Each reading is already mixed from four texels.
float sunReaching()
{
    float lit = 0.0;
#ifdef FINE_SHADOWS
    for (float x = -3.0; x <= 3.0; x += 2.0)
        for (float y = -3.0; y <= 3.0; y += 2.0)
            lit += texture(shadows, vec3(sunPlace.xy + vec2(x, y) * shadowTexel, sunPlace.z)) / 16.0;
#else
    for (float x = -1.0; x <= 1.0; x += 2.0)
        for (float y = -1.0; y <= 1.0; y += 2.0)
            lit += texture(shadows, vec3(sunPlace.xy + vec2(x, y) * shadowTexel, sunPlace.z)) / 4.0;
#endif
    return lit;
}

float skyReaching()
{
    float near = clamp(1.0 - floorPlace.y / ShadeHeight, 0.0, 1.0);
    vec2 onMap = step(abs(floorPlace.xz - 0.5), vec2(0.5));     // beyond the map its rim would be drawn out into streaks
    return 1.0 - near * onMap.x * onMap.y * dot(texture(floorShade, floorPlace.xz).rg, ShadeStrength);
}

#ifdef LAMPS
centroid in vec3 inLamp;
in vec2 lampPlace;
uniform sampler2D lamps;

const float LampStrength = 1.75;
const float LampMiddle = 2.0;           // metres above the floor
const vec2 LampFading = vec2(2.5, 6.0); // metres above or below that
const float LampShadow = 0.72;          // lamps cast no shadows, so they borrow a little of the moon's

vec3 lampLight()
{
    vec3 root = texture(lamps, lampPlace).rgb;
    return root * root * LampStrength * (1.0 - smoothstep(LampFading.x, LampFading.y, abs(floorPlace.y - LampMiddle)));
}
#endif

// Close to the power of 1 / 2.2, at a third of its price.
vec3 toScreen(vec3 light)
{
    vec3 root = sqrt(light);
    return root * (1.27 - root * (0.52 - 0.25 * root));
}

void main()
{
    float open = skyReaching();
    float sunny = sunReaching();
    vec3 light = inShade * open + inSun * sunny * mix(1.0, open, SunDimming);
#ifdef LAMPS
    light += inLamp * lampLight() * open * mix(LampShadow, 1.0, sunny);
#endif
    light = light / (1.0 + light * 0.25);
    pixel = vec4(toScreen(light) * opacity, opacity);
}
