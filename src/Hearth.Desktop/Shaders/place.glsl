// Where a corner of a model stands in the world. People bend at their bones first.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;
layout(location = 3) in vec3 boneDyeGlow;
layout(location = 4) in vec4 placeX;
layout(location = 5) in vec4 placeY;
layout(location = 6) in vec4 placeZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec2 glowAndPerson;

#ifdef PEOPLE
uniform sampler2D people;

const int ColorCells = 9;

vec4 cell(int column)
{
    return texelFetch(people, ivec2(column, int(glowAndPerson.y)), 0);
}

mat4x3 bone()
{
    int first = ColorCells + 3 * int(boneDyeGlow.x);
    return transpose(mat3x4(cell(first), cell(first + 1), cell(first + 2)));
}

vec4 ownColor()
{
    return boneDyeGlow.y > 0.0 ? vec4(cell(int(boneDyeGlow.y)).rgb, color.a) : color;
}
#else
mat4x3 bone()
{
    return mat4x3(1.0);
}

vec4 ownColor()
{
    return color;
}
#endif

vec3 toWorld(mat4x3 bent)
{
    vec4 corner = vec4(bent * vec4(position, 1.0), 1.0);
    return vec3(dot(placeX, corner), dot(placeY, corner), dot(placeZ, corner));
}

vec3 normalToWorld(mat4x3 bent)
{
    // Normals lean the other way when a model is squeezed.
    vec3 stretch = placeX.xyz * placeX.xyz + placeY.xyz * placeY.xyz + placeZ.xyz * placeZ.xyz;
    vec3 leant = bent * vec4(normal, 0.0) / max(stretch, vec3(1e-8));
    return vec3(dot(placeX.xyz, leant), dot(placeY.xyz, leant), dot(placeZ.xyz, leant));
}
