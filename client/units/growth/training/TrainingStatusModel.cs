namespace Korvane.Town.Member.Training;

/// <summary>A unit as it stands in the simulation, and the two columns of the latest run.</summary>
public sealed class TrainingStatusModel
{
    public TrainingStatusModel(UnitType unitType, UnitTrainingStatus current, UnitTrainingStatus max)
    {
        CurrentParameter = BeforeParameter = AfterBaseParameter = new(unitType, current);
        MaxBaseParameter = new(unitType, max);
    }

    /// <summary>With every success so far, but without a failure that waits for the player's word.</summary>
    public TrainingMemberParameterModel CurrentParameter { get; set; }

    public TrainingMemberParameterModel MaxBaseParameter { get; }
    public TrainingMemberParameterModel BeforeParameter { get; set; }
    public TrainingMemberParameterModel AfterBaseParameter { get; set; }
    public TrainingMemberParameterModel DiffBaseParameter => AfterBaseParameter - BeforeParameter;
    public bool IsStatusMax => CurrentParameter.Reaches(MaxBaseParameter);

    public void OnSave() => CurrentParameter = BeforeParameter = AfterBaseParameter;

    public void OnRestore() => CurrentParameter = AfterBaseParameter = BeforeParameter;
}
