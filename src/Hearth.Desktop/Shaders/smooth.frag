// Softens steps by mixing colours along the edge that they belong to.
in vec2 place;

uniform sampler2D picture;
uniform vec2 texel;

out vec4 pixel;

const vec3 Brightness = vec3(0.3, 0.59, 0.11);
const float Longest = 6.0;       // pixels to either side
const float Flat = 0.06;         // differences in brightness that are no edge

float bright(vec2 offset)
{
    return dot(texture(picture, place + offset * texel).rgb, Brightness);
}

void main()
{
    vec3 own = texture(picture, place).rgb;
    float middle = dot(own, Brightness);
    float topLeft = bright(vec2(-0.5, 0.5)), topRight = bright(vec2(0.5, 0.5));
    float lowLeft = bright(vec2(-0.5, -0.5)), lowRight = bright(vec2(0.5, -0.5));
    float least = min(middle, min(min(topLeft, topRight), min(lowLeft, lowRight)));
    float most = max(middle, max(max(topLeft, topRight), max(lowLeft, lowRight)));

    // Across the steepest change lies the edge.
    vec2 along = vec2(topLeft + topRight - lowLeft - lowRight, topLeft + lowLeft - topRight - lowRight);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.02), -Longest, Longest) * texel;
    vec3 near = 0.5 * (texture(picture, place - along / 6.0).rgb + texture(picture, place + along / 6.0).rgb);
    vec3 far = 0.5 * near + 0.25 * (texture(picture, place - along * 0.5).rgb + texture(picture, place + along * 0.5).rgb);
    float reached = dot(far, Brightness);
    vec3 mixed = reached < least || reached > most ? near : far;
    pixel = vec4(most - least > Flat ? mixed : own, 1.0);
}
