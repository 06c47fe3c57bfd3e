namespace Brisolo.Content;

/// <summary>A restaurant that is put together from modules. The map asks for its theme alone; it is laid out on the first visit.</summary>
public interface IRestaurant
{
    Theme Theme { get; }

    /// <summary>What guests take to here. Each changes somebody's clothes, and may throw the <see cref="Dice"/>.</summary>
    Func<PersonLook, PersonLook>[] Fashions => Fashion.AtFirst;

    /// <summary>From which corner it is seen. The plan is written for the usual one, and turned along with the camera.</summary>
    int CameraAngle => MyCamera.UsualSide;

    /// <param name="first">The first zone, in the restaurant's coordinates. Saves go by the order in which stations are put.</param>
    /// <param name="second">The same for the second zone.</param>
    void LayOut(Lot first, Lot second);
}
