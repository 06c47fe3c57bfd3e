// The scene as the sun sees it: only how far away things are.
uniform mat4 sunView;

void main()
{
    gl_Position = sunView * vec4(toWorld(bone()), 1.0);
}
