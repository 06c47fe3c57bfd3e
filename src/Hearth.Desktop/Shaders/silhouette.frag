// One even colour. Feet behind a counter are no loss, and stay hidden.
in float height;

out vec4 pixel;

const vec2 Knees = vec2(0.20, 0.26);    // metres up the picture
const vec3 Tone = vec3(0.25, 0.28, 0.58);
const float Opacity = 0.66;

void main()
{
    float opacity = Opacity * smoothstep(Knees.x, Knees.y, height);
    pixel = vec4(Tone * opacity, opacity);
}
