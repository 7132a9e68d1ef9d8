/*
 * Plays the closing picture of a breeding. PlayRoutine fills in all values, starts the timeline
 * and waits for the close button. Meanwhile the timeline sends named events, and OnEvent answers
 * them by counting the rows up, skipping the bonus part or pausing. The next button resumes a
 * paused timeline.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>The limits count up, then once more for the fragments; after a pause for the player comes what else has changed.</summary>
public sealed class BreedCompleteEffect : Component
{
    const float FramesPerSecond = 60;

    public Timeline timeline = null!;
    public PerformerFigure figure = null!;
    public CommonPushButton nextButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>Strength, agility, intelligence and vitality.</summary>
    [Below] public List<BreedLimitRow> unitParameters = [];

    public BreedUnitInfo breedUnitInfo = null!;
    public Node bonusObject = null!;
    [Below] public List<BreedFragmentSlot> fragmentBonuses = [];
    /// <summary>
    /// A frame number, divided by FramesPerSecond to give the timeline's time: 230 / 60 is about
    /// 3.83 seconds.
    /// </summary>
    public double skipFrame = 230;
    public float countUpDuration = 0.5f;

    /// <summary>
    /// Set by the close button and never reset, so the component serves for one showing.
    /// </summary>
    bool isCompleted;
    bool isFragmentBonus;

    /// <summary>Ends when the player goes on from its last picture.</summary>
    public IEnumerator PlayRoutine(TownBreedEffectProperties result)
    {
        var fragmentIds = result.SelectedFragmentSubUnitIds;
        // True when fragments were spent, even if they raised no limit; the Skip event tests the
        // latter as well.
        isFragmentBonus = fragmentIds is [_, ..];
        bonusObject.SetActive(isFragmentBonus);
        foreach (var (index, slot) in fragmentBonuses.Index())
        {
            // Slots without a fragment are hidden altogether, not shown empty.
            slot.Node.SetActive(index < fragmentIds.Length);
            slot.Setup(fragmentIds.ElementAtOrDefault(index));
        }

        figure.Setup(result.BaseSubUnitId);
        var (before, after) = (Four(result.BeforeMaxBaseParameter), Four(result.AfterMaxBaseParameter));
        // The limits without the fragments' share split the counting in two: from before to plain,
        // then from plain to after.
        var plain = Four(result.AfterMaxBaseParameterWithoutCrystalBonus);
        foreach (var (index, row) in unitParameters.Index())
            row.Setup(before[index], plain[index], after[index]);
        if (result.AfterBreedUnitInfoModel is { } model)
            breedUnitInfo.Setup(model);
        timeline.Play();
        yield return Wait.Until(() => isCompleted);
    }

    protected override void OnCreated()
    {
        nextButton.OnClickUp.AddListener(timeline.Resume);
        closeButton.OnClickUp.AddListener(() => isCompleted = true);
        Broker.Default.Subscribe<UITimelineMessage>(message =>
        {
            // Timelines share the broker, so only events from this node's own timeline are taken.
            if (message.OwnerObject == Node && message.MessageType == PublishMessageType.UIEvent)
                OnEvent(message.MessageId);
        }).AddTo(this);
    }

    /// <summary>
    /// The order has to match the rows in unitParameters, which are filled by index.
    /// </summary>
    static int[] Four(UnitBaseParameter limits) => [limits.strength, limits.agility, limits.intelligence, limits.vitality];

    void OnEvent(string id)
    {
        switch (id)
        {
            case "BreedCompleteEffectStart":
                (isFragmentBonus ? SeType.BreedCompleteEffectStart : SeType.BreedCompleteEffectStartNoFragmentBonus).Play();
                break;
            case "CountUp":
                figure.Cheer();
                unitParameters.ForEach(row => row.CountUp(countUpDuration));
                break;
            // Jumps past the bonus count when there is nothing to count: no fragments, or none
            // that raised a limit. If even one row has a bonus, the event does nothing and the
            // timeline runs on.
            case "Skip" when !isFragmentBonus || unitParameters.TrueForAll(row => row.IsBonusZero):
                timeline.Time = skipFrame / FramesPerSecond;
                timeline.Evaluate();
                break;
            case "BonusCountUp":
                unitParameters.ForEach(row => row.BonusCountUp(countUpDuration));
                break;
            case "ParameterPause":
                // Puts every row at its final value before the pause, whether or not the counting
                // was skipped or had ended.
                unitParameters.ForEach(row => row.Finish());
                timeline.PauseAt(id);
                break;
        }
    }
}
