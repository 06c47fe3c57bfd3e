// Metres: round things are made of flat triangles, which must not shade themselves.
const float ShadowOffset = 0.04;

uniform mat4 view;
uniform mat4 sunView;

out vec3 worldNormal;
out vec3 sunPlace;
out vec4 paint;
out float shine;

void main()
{
    mat4x3 bent = bone();
    vec3 world = toWorld(bent);
    worldNormal = normalize(normalToWorld(bent));
    gl_Position = view * vec4(world, 1.0);
    sunPlace = (sunView * vec4(world + worldNormal * ShadowOffset, 1.0)).xyz * 0.5 + 0.5;
    paint = ownColor() * tint;
    shine = glowAndPerson.x;
}
