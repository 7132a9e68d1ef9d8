/*
 * Shows how many free breedings are left and whether they need a video, and leads to the pass that
 * spares it. Setup must run again whenever the executed count changes, since the numbers, the
 * state and HasRemainingCount are worked out only there. TownBreedLayer reads HasRemainingCount
 * before it starts a free breeding.
 */
namespace Korvane.Town.Breed;

/// <summary>The paid and the free breeding. It holds the state "skip" for a player whose pass spares them the video.</summary>
public sealed class BreedAdvertisementButtons : Component
{
    public CommonPushButton breedButton = null!;
    public CommonPushButton advertisementButton = null!;
    public Text remainingCountText = null!;
    public CommonPushButton stageUpPassButton = null!;

    /// <summary>
    /// False until Setup has run, so a free breeding is refused before then.
    /// </summary>
    public bool HasRemainingCount { get; private set; }

    public void Setup(int executeCount)
    {
        // The allowance is looked up for the server's present time, so it may differ from one
        // Setup to the next.
        var count = BreedAdvertisementFreePlayCountData.CountAt(ServerDateTime.Now);
        var maySkip = EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip;
        HasRemainingCount = count > executeCount;
        // Never below zero: with 3 allowed and 1 used it shows 2 of 3, and with 2 allowed and 3
        // used it shows 0 of 2.
        remainingCountText.Format(Math.Max(0, count - executeCount), count);
        Node.SetState("skip", maySkip);
        advertisementButton.Node.SetActive(AdvertisementUtility.IsAdvertisementEnable);
        // The pass is offered only where it would help: videos are on, the player cannot skip them
        // yet, and this is the main world.
        stageUpPassButton.Node.SetActive(AdvertisementUtility.IsAdvertisementEnable && !maySkip && WorldSettings.IsMainWorld);
    }

    /// <summary>
    /// Added here and not in Setup, which may run many times and would add a listener each time.
    /// </summary>
    protected override void OnCreated() => stageUpPassButton.OnClickUp.AddListener(() =>
    {
        var groupId = CommonSettingType.breed_advertisement_pass_group_id.ToValue();
        ViewDirector.Current.Push("TownStageUpPass", new TownStageUpPassLayerProperties { PassGroupId = groupId });
    });
}
