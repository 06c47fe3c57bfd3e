namespace Brisolo.Scripting;

/// <summary>What a script sees of the game's window, when there is one.</summary>
public interface IGamePicture
{
    /// <summary>Writes the picture of this frame as PNG and tells its size.</summary>
    (int Width, int Height) Save(string file);

    /// <summary>A script asks for figures: the meter must know what pictures cost, now and from now on.</summary>
    void Measure(FrameMeter meter);
}
