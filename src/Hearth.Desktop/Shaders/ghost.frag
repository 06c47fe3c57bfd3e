// A pale shape with a bright edge. Legs behind a counter are no loss, and stay hidden.
in float height;
in float rim;

out vec4 pixel;

const vec2 Waist = vec2(0.6, 0.9);      // metres between which the shape fades in
const vec3 Middle = vec3(0.45, 0.8, 1.0);
const float Opacity = 0.8;

void main()
{
    float opacity = Opacity * smoothstep(Waist.x, Waist.y, height);
    pixel = vec4(mix(Middle, vec3(1.0), smoothstep(0.1, 0.6, rim)) * opacity, opacity);
}
