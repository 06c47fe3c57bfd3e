using Vantrel.Statics;

namespace Brisolo;

/// <summary>Holds numbers of a stage that come from its design row. All holders of a stage are filled before it opens.</summary>
public interface IStageObject
{
    StageObjectData? StageObjectData { get; }

    void Init();
}
