uniform mat4 view;
uniform mat4 sunView;

out vec3 worldNormal;
out vec3 sunPlace;
out vec4 paint;
out float shine;

void main()
{
    mat4x3 bent = bone();
    vec4 world = vec4(toWorld(bent), 1.0);
    gl_Position = view * world;
    worldNormal = normalToWorld(bent);
    sunPlace = (sunView * world).xyz * 0.5 + 0.5;
    paint = ownColor() * tint;
    shine = glowAndPerson.x;
}
