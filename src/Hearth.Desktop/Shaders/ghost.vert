// Somebody who shines through what hides him.
uniform mat4 view;
uniform vec3 toEye;

// Metres: his own hat and what he carries are nearer to him than that, and don't count as hiding him.
const float OwnReach = 0.9;

out float height;
out float rim;

void main()
{
    mat4x3 bent = bone();
    vec3 world = toWorld(bent);
    height = world.y;
    rim = 1.0 - dot(normalize(normalToWorld(bent)), toEye);
    gl_Position = view * vec4(world + toEye * OwnReach, 1.0);
}
