// Spreads what stands on the floor over its surroundings: close by in red, further off in green.
// First across, from the heights; then along, from what came out.
in vec2 place;

uniform sampler2D map;
uniform vec2 texel;
uniform float height;

out vec4 pixel;

const float Lowest = 0.06;      // metres: carpets and kerbs hide nothing of the sky
const float Tallest = 0.5;      // metres: whatever is higher shades no more
const vec2 Widths = vec2(5.0, 60.0);

vec2 standing(vec2 at)
{
#ifdef FROM_HEIGHTS
    float top = height * (1.0 - texture(map, at).r);
    return vec2(clamp((top - Lowest) / (Tallest - Lowest), 0.0, 1.0));
#else
    return texture(map, at).rg;
#endif
}

void main()
{
    vec2 sum = vec2(0.0);
    vec2 weights = vec2(0.0);
    for (int i = -10; i <= 10; i++)
    {
        vec2 weight = exp(-float(i * i) / Widths);
        sum += standing(place + texel * float(i)) * weight;
        weights += weight;
    }

    pixel = vec4(sum / weights, 0.0, 1.0);
}
