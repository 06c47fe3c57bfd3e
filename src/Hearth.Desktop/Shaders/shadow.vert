// The scene as the sun sees it: only how far away things are.
layout(location = 0) in vec3 position;
layout(location = 4) in vec4 placeX;
layout(location = 5) in vec4 placeY;
layout(location = 6) in vec4 placeZ;

uniform mat4 sunView;

void main()
{
    vec4 corner = vec4(position, 1.0);
    gl_Position = sunView * vec4(dot(placeX, corner), dot(placeY, corner), dot(placeZ, corner), 1.0);
}
