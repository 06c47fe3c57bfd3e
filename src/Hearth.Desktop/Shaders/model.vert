// Puts models, and with them the merged still parts of a scene, where they stand.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;
layout(location = 4) in vec4 placeX;
layout(location = 5) in vec4 placeY;
layout(location = 6) in vec4 placeZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in float glow;

uniform mat4 view;
uniform mat4 sunView;

out vec3 worldNormal;
out vec3 sunPlace;
out vec4 paint;
out float shine;

void main()
{
    vec4 corner = vec4(position, 1.0);
    vec3 world = vec3(dot(placeX, corner), dot(placeY, corner), dot(placeZ, corner));

    // Normals lean the other way when a model is squeezed.
    vec3 stretch = placeX.xyz * placeX.xyz + placeY.xyz * placeY.xyz + placeZ.xyz * placeZ.xyz;
    vec3 leant = normal / max(stretch, vec3(1e-8));
    worldNormal = vec3(dot(placeX.xyz, leant), dot(placeY.xyz, leant), dot(placeZ.xyz, leant));

    gl_Position = view * vec4(world, 1.0);
    sunPlace = (sunView * vec4(world, 1.0)).xyz * 0.5 + 0.5;
    paint = color * tint;
    shine = glow;
}
