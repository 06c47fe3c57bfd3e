/*
 * Draws every registered Picture with a pen that leaves no mark, so the test fails only if a
 * picture is missing or its drawing throws. BlindPen answers each call with itself, which keeps
 * chained calls going, and it runs the nested drawings it is handed.
 */
using Brisolo.Content;

namespace Brisolo.Tests.Content;

public class PictureTests
{
    [Fact]
    public void Every_picture_finds_the_others_that_it_shows()
    {
        GameLoop.Reset();
        AllContent.Define();

        foreach (string path in Assets.PathsOf<Picture>())
            Assets.Get<Picture>(path)!.Draw(new BlindPen());
    }

    /// <summary>Follows a drawing without leaving a trace.</summary>
    sealed class BlindPen : Pen
    {
        public override Pen Rect(float x, float y, float width, float height, float radius = 0) => this;

        public override Pen Oval(float x, float y, float radiusX, float radiusY) => this;

        public override Pen Path(string svg) => this;

        public override Pen Star(float x, float y, int points, float outerRadius, float innerRadius, float rounding = 0) => this;

        public override Pen Text(string text, float x, float y, float size) => this;

        public override Pen Fill(Color color) => this;

        public override Pen Photo(byte[] png) => this;

        public override Pen Gradient(Color from, Color to, float degrees = 0) => this;

        public override Pen Glow(Color middle, Color rim) => this;

        public override Pen Stroke(Color color, float width) => this;

        public override Pen Shadow(float down, float blur, Color color) => this;

        /// <summary>
        /// Goes through At without shift, turn or change of scale, so nested drawings are run in
        /// one place.
        /// </summary>
        public override Pen Inside(Action<Pen> draw) => At(0, 0, 0, 1, draw);

        public override Pen At(float x, float y, float degrees, float scale, Action<Pen> draw)
        {
            // Without this call nested drawings would be passed over, and whatever they look up
            // would go untested.
            draw(this);
            return this;
        }
    }
}
