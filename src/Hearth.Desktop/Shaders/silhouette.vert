// Somebody who shines through what hides him.
uniform mat4 view;
uniform vec3 toEye;

// Metres: whoever stands closer before him does not hide him.
const float Closeness = 0.6;

out float height;

void main()
{
    vec3 world = toWorld(bone());
    vec3 feet = vec3(placeX.w, placeY.w, placeZ.w);
    gl_Position = view * vec4(world + toEye * Closeness, 1.0);

    // Measured on the picture: all parts of him that meet in one pixel fade alike.
    height = dot(normalize(vec3(view[0][1], view[1][1], view[2][1])), world - feet);
}
