/*
 * Plays the result of one floor from the model's battle response. `Play` fills in faces, rewards
 * and points, then starts the timeline for a win or a loss. The win timeline calls back into
 * `ShowItems`, which reveals the icons one by one and moves the gauge, and then into
 * `ShowPointRewardsToast`. `SkipAnimation` jumps to the same final state, and `IsDone` tells the
 * owner when clicks may act.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>How a floor went: who is still up, what it paid, and how much nearer the next prize is. It holds the state "lost".</summary>
public sealed class EncoreEventLiveResult : Component
{
    public Timeline successAnimation = null!;
    public Timeline failedAnimation = null!;
    [Below] public List<EncoreEventMemberFace> thumbnails = [];
    public AvatarLargeMask star = null!;
    public Text questNameText = null!;
    [Prototype] public CommonItemTypeThumbnail rewardIcon = null!;
    public Text moneyText = null!;
    public Text centerExpText = null!;
    public NextPointReward nextPointReward = null!;

    /// <summary>Seconds between two finds.</summary>
    public float pitch = 0.18f;

    readonly RoutineSlot itemRoutine = new();
    /// <summary>
    /// Copies made by `SetupRewards`; they stay inactive until the routine or a skip turns them on.
    /// </summary>
    readonly List<Node> icons = [];
    GameEventEncoreEventBattleResponse response = null!;
    /// <summary>
    /// Total from the model when `Play` runs; the gauge animation starts from it and ends at the
    /// response's total.
    /// </summary>
    int pointBefore;
    bool isItemToasted;

    /// <summary>
    /// Both must have ended, since the icons can outlast the timeline: at a pitch of 0.18, ten of
    /// them take about 1.8 seconds.
    /// </summary>
    public bool IsDone => Director.Time >= Director.Duration && !itemRoutine.IsRunning;

    bool IsWin => response.RealtimeBattleResult.IsWin;
    Timeline Director => IsWin ? successAnimation : failedAnimation;

    /// <param name="wasTold">The screen was unloaded since: no prize is named again.</param>
    public void Play(EncoreEventModel model, bool wasTold)
    {
        isItemToasted = wasTold;
        (response, pointBefore) = (model.BattleResponse!, model.TotalPoint);
        // Follows the order of the deck slots, not that of the response. A slot without a matching
        // unit becomes null, as does a thumbnail beyond the last slot.
        GameEventEncoreEventUnit?[] cast =
            [.. model.BattledDeckUnits.Select(slot => response.units.FirstWith(unit => unit.uuid, slot.Uuid))];
        foreach (var (index, thumbnail) in thumbnails.Index())
            thumbnail.Setup(cast.ElementAtOrDefault(index));
        // `MaxBy` passes over null keys, so empty slots lose to any unit with HP. If no slot has a
        // unit, the star is left untouched.
        if (cast.MaxBy(unit => unit?.hp) is { } freshest)
            star.Setup(freshest.unit_id, faceType: IsWin ? AvatarLargeMask.FaceType.Happy : AvatarLargeMask.FaceType.Sad);
        questNameText.Value = model.MapModel?.ChallengeableQuest?.Quest.Name ?? "";
        Node.SetState("lost", !IsWin);
        // Must run before the timeline starts, because `ShowItems` walks through the icons made
        // here.
        SetupRewards(response.battle_result);
        nextPointReward.Setup(GameEventUtility.EncoreEventPointRewardCellModels(model.EncoreEventId, response.total_point), pointBefore);
        nextPointReward.OnClick.AddListener(() =>
            GameEventUtility.ShowEncoreEventPointRewardDialog(model.EncoreEventId, response.total_point));
        TimelinePlayer.PlayEffect(Director);
    }

    public void SkipAnimation()
    {
        if (IsDone)
            return;
        // The time is moved to the end before `Evaluate`, so that a `ShowItems` call raised by it
        // returns early and does not start the icons again.
        Director.Time = Director.Duration;
        Director.Evaluate();
        itemRoutine.Stop();
        icons.ForEach(icon => icon.SetActive(true));
        nextPointReward.ShowPoint(response.total_point);
        ShowPointRewardsToast();
    }

    /// <summary>The timeline of a win calls this, and then the toast.</summary>
    public void ShowItems()
    {
        if (Director.Time >= Director.Duration)
            return;
        itemRoutine.Start(this, ShowItemsInTurn());
        nextPointReward.PlayGaugeAnimation(pointBefore, response.total_point);
    }

    public void ShowPointRewardsToast()
    {
        // The flag is set even when there is nothing to show, so a skip and the timeline can both
        // call this and the toast appears at most once.
        if (!isItemToasted && response.total_point_rewards is not [])
            response.total_point_rewards.ShowAsToast();
        isItemToasted = true;
    }

    void SetupRewards(GameEventBattleResult result)
    {
        foreach (var drop in result.drop_items)
        {
            var icon = rewardIcon.Copy(rewardIcon.Node.Parent);
            // The quantity is what was gained: 100 before and 120 after gives 20.
            icon.Setup((ItemType)drop.type, drop.id, drop.after_quantity - drop.before_quantity);
            icon.Node.SetActive(false);
            icons.Add(icon.Node);
        }
        // Adds up the money drops only; a sum of 0 or less hides the text.
        var coins = result.drop_items.Where(drop => (ItemType)drop.type == ItemType.money)
            .Sum(drop => drop.after_quantity - drop.before_quantity);
        moneyText.SetOrHide(coins > 0 ? coins.ToRoundString() : null);
        centerExpText.SetOrHide(result.after_exp > result.before_exp ? result.after_exp - result.before_exp : null);
    }

    IEnumerator ShowItemsInTurn()
    {
        foreach (var icon in icons)
        {
            icon.SetActive(true);
            SeType.SuccessItemIconResult.Play();
            yield return Wait.Seconds(pitch);
        }
    }
}
