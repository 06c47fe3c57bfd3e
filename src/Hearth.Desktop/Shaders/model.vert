// One sun, a blue sky above, a warm ground below. Our shapes are round and fine enough to be lit at their corners.

// Round things are made of flat triangles, which must not shade themselves: texels of the shadow map, and metres.
const float ShadowOffset = 2.4;
const float LeastShadowOffset = 0.04;

// Metres: a wall is as shady as the floor that far before it.
const float ShadeOffset = 0.1;

uniform mat4 view;
uniform mat4 sunView;
uniform vec3 toSun;
uniform vec3 toEye;
uniform vec3 sunLight;
uniform vec3 skyLight;
uniform vec3 groundLight;
uniform vec3 toFloorMap;
uniform vec2 shadowTexel;

// Taken within the triangle: at the rim of a thin bevel the middle of a pixel lies outside and would turn black.
centroid out vec3 inShade;
centroid out vec3 inSun;
out vec3 sunPlace;
out vec3 floorPlace;
out float opacity;

#ifdef LAMPS
// Metres: a side is lit as the floor that far before it is, and so is brighter when it looks at a lamp.
const float LampOffset = 0.5;

uniform float toLampMap;
centroid out vec3 inLamp;
out vec2 lampPlace;
#endif

// The wider the view, the more floor each texel has to serve.
float shadowOffset()
{
    float metresAcross = 2.0 / length(vec3(sunView[0][0], sunView[1][0], sunView[2][0]));
    return max(LeastShadowOffset, ShadowOffset * shadowTexel.x * metresAcross);
}

void main()
{
    mat4x3 bent = bone();
    vec3 world = toWorld(bent);
    vec3 facing = normalize(normalToWorld(bent));
    gl_Position = view * vec4(world, 1.0);
    sunPlace = (sunView * vec4(world + facing * shadowOffset(), 1.0)).xyz * 0.5 + 0.5;
    vec3 outside = world + facing * ShadeOffset;
    floorPlace = vec3(outside.x * toFloorMap.x + toFloorMap.y, world.y, outside.z * toFloorMap.x + toFloorMap.z);

    vec4 paint = ownColor() * tint;
    vec3 color = pow(paint.rgb, vec3(2.2));
    vec3 ambient = mix(groundLight, skyLight, facing.y * 0.5 + 0.5);
    float turnedAway = clamp(1.0 - dot(facing, toEye), 0.0, 1.0);    // a hair below 0 would have no power, and paint black
    float rim = pow(turnedAway, 3.0) * 0.12;
    float glow = max(glowAndPerson.x, boneDyeGlow.z / 255.0);
    inShade = color * mix(ambient + rim, vec3(1.6), glow);
    inSun = color * sunLight * smoothstep(-0.15, 0.85, dot(facing, toSun)) * (1.0 - glow);
    opacity = paint.a;
#ifdef LAMPS
    inLamp = color * (0.72 + 0.28 * facing.y) * (1.0 - glow);
    lampPlace = (world.xz + facing.xz * LampOffset) * toLampMap + 0.5;
#endif
}
