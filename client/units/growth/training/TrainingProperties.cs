namespace Korvane.Town.Member;

public sealed class TownMemberTrainingDialogProperties : GrowthProperties;

public sealed class PopTownMemberTrainingDialogProperties : Properties
{
    /// <summary>0 if the screen never learned it.</summary>
    public int CurrentTrainingValue { get => Get<int>("KeyCurrentTrainingValue"); set => Set("KeyCurrentTrainingValue", value); }
}
