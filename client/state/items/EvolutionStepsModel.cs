namespace Korvane.Network.Models;

/// <summary>The chain of evolutions that runs through one equipment level.</summary>
public sealed class EvolutionStepsModel(EquipmentEvolutionData[] evolutionDataList, int equipmentLevelId)
{
    /// <summary>The steps above a level, the nearest first.</summary>
    public IEnumerable<EquipmentEvolutionData> StepUpEvolution(int levelId) =>
        Walk(levelId, step => step.BeforeEquipmentLevelId, step => step.AfterEquipmentLevelId);

    /// <summary>The steps below a level, the nearest first.</summary>
    public IEnumerable<EquipmentEvolutionData> StepDownEvolution(int levelId) =>
        Walk(levelId, step => step.AfterEquipmentLevelId, step => step.BeforeEquipmentLevelId);

    public IEnumerable<int> AllStepsOfEquipmentLevelIds(int levelId) =>
    [
        .. StepDownEvolution(levelId).Select(step => step.BeforeEquipmentLevelId),
        levelId,
        .. StepUpEvolution(levelId).Select(step => step.AfterEquipmentLevelId),
    ];

    public IEnumerable<int> AllSteps() => AllStepsOfEquipmentLevelIds(equipmentLevelId).Order();

    /// <summary>The steps that have been taken.</summary>
    public IEnumerable<EquipmentEvolutionData> RangeSteps() => StepDownEvolution(equipmentLevelId).OrderBy(step => step.Id);

    public EquipmentEvolutionData? LastOrDefault() => StepUpEvolution(equipmentLevelId).LastOrDefault();

    /// <summary>The level's place in the chain, from 1.</summary>
    public int GetStepLevel() => AllSteps().TakeWhile(id => id != equipmentLevelId).Count() + 1;

    IEnumerable<EquipmentEvolutionData> Walk(int levelId, Func<EquipmentEvolutionData, int> from, Func<EquipmentEvolutionData, int> to)
    {
        // No chain is longer than the table, unless the data runs in a circle.
        for (var left = evolutionDataList.Length; left > 0 && evolutionDataList.FirstWith(from, levelId) is { } step; left--)
        {
            yield return step;
            levelId = to(step);
        }
    }
}
