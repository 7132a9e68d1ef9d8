namespace Korvane.Town.Breed;

/// <summary>The show of a Duet: the two sing, the limits rise, the result is shown, and the choice follows.</summary>
public sealed class TownBreedEffectLayer : ViewLayer<TownBreedEffectProperties>
{
    public BreedStartEffect startEffect = null!;
    public BreedCompleteEffect completeEffect = null!;

    protected override void OnLayerAppearOnce() => RoutineRunner.Run(Play(), this);

    IEnumerator Play()
    {
        yield return startEffect.PlayRoutine(Properties.BaseSubUnitId, Properties.PartnerSubUnitId);
        startEffect.Node.SetActive(false);
        completeEffect.Node.SetActive(true);
        yield return completeEffect.PlayRoutine(Properties);

        var choice = new TownBreedSkillSelectProperties();
        choice.Merge(Properties);
        ViewDirector.Replace(TownBreedSkillSelectProperties.ViewName, choice);
    }
}
