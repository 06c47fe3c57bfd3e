using Vantrel.Statics;

namespace Game.Staff;

/// <summary>A prop of the show. Whatever it is asked to do replaces what it was doing.</summary>
interface IDrawObject
{
    /// <summary>Back to its beginning, for staff of these grades. The last is the main staff's.</summary>
    void Set(IReadOnlyList<EStaffGradeType> grades);

    /// <summary>To where the show leaves it.</summary>
    void Skip();

    /// <summary>The folder is presented.</summary>
    void ExecuteFirstAction()
    {
    }

    /// <summary>The show waits for the tap.</summary>
    void ExecuteSecondAction()
    {
    }

    /// <summary>Somebody of that grade comes in.</summary>
    void ExecuteThirdAction(EStaffGradeType grade);

    /// <summary>He has come, or all have.</summary>
    void ExecuteFourthAction();
}
