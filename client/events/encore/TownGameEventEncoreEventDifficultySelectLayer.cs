/*
 * Lets the player pick the difficulty of an encore event and leads to its tips, rewards, members
 * and gacha. A pick passes through `OnSelectDifficulty`, which checks the roster for Hard, asks
 * for confirmation and sends the choice to the server. Only the server's answer closes the layer
 * with the chosen difficulty, so the screen below does not act on a choice that was not accepted.
 */
using Korvane.Town.Gacha;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Normal or Hard, for one night. Leaving without a choice leaves the map below as well.</summary>
public sealed class TownGameEventEncoreEventDifficultySelectLayer : ViewLayer<EncoreEventDifficultSelectProperties>
{
    public CommonPushButton normalButton = null!;
    public CommonPushButton hardButton = null!;
    public Text hardConditionText = null!;
    public CommonPushButton tipsButton = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton pointRewardButton = null!;
    public CommonPushButton memberButton = null!;
    public CommonPushButton gachaButton = null!;
    public CommonPushButton closeButton = null!;

    int EventId => Properties.EncoreEventId;
    int HardBilling => EncoreEventModelExtensions.HardBillingOf(EventId);

    protected override void InitializeOnce()
    {
        // Stays 0 if the event, its external link or the menu id is missing; the gacha button is
        // then hidden, so its handler is not reached with 0.
        var gachaMenuId = RaidType.encore_event.ToGameEvent(EventId)?.GetExternalLink()?.GachaMenuId ?? 0;
        hardConditionText.Set(HardBilling);
        gachaButton.Node.SetActive(gachaMenuId != 0);
        gachaButton.OnClickUp.AddListener(() =>
            ViewDirector.Replace(0, "TownGachaTop", new TownGachaTopProperties { MenuId = gachaMenuId }));
        normalButton.OnClickUp.AddListener(() => OnSelectDifficulty(RaidEncoreEventDifficulty.normal));
        hardButton.OnClickUp.AddListener(() => OnSelectDifficulty(RaidEncoreEventDifficulty.hard));
        tipsButton.OnClickUp.AddListener(() => OpenTips(isFromTipsButton: true));
        pointRewardButton.OnClickUp.AddListener(() => GameEventUtility.ShowEncoreEventPointRewardDialog(EventId, Properties.TotalPoint));
        rewardButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGameEventEncoreEventRewardDialog", new EncoreEventRewardProperties { EncoreEventId = EventId }));
        memberButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGameEventEncoreEventMemberBrowse", new EncoreEventMemberBrowseProperties { EncoreEventId = EventId }));
        closeButton.OnClickUp.AddListener(() => ViewDirector.PopTo("TownGameEventTop", includes: false));
    }

    /// <summary>
    /// Waits until the enter animation has ended, and opens the tips only if they are still unread.
    /// </summary>
    protected override void OnFinishEnterAnimation() => OpenTips(isFromTipsButton: false);

    static void OpenTips(bool isFromTipsButton) =>
        EncoreEventTipsManager.OpenEventTipsIfNeeded(RaidEncoreEventTipsType.select_difficulty, isFromTipsButton);

    void OnSelectDifficulty(RaidEncoreEventDifficulty difficulty)
    {
        const string Words = "EncoreEventDifficultySelectDialog-";
        // One unit that reaches the threshold is enough. With a threshold of 3, a best unit of 2
        // is refused and one of 3 passes. With a threshold of 0 any unit passes, but an empty
        // roster is still refused, because `Any` finds nothing.
        if (difficulty == RaidEncoreEventDifficulty.hard
            && !EntityRepository.Get<PlayerUnitEntity>().SubUnits.Any(unit => unit.character.breakthrough >= HardBilling))
        {
            this.ShowLocalizationFormatToast("night.hard.nobody", HardBilling);
            return;
        }
        var question = Questions.Of(
            "EncoreEventDifficultySelectConfirmDialog", $"{Words}Title", $"{Words}Title", "dialog_button_ok", "oil");
        question.Message = LocalizationText.Format($"{Words}Message", difficulty.ToLocalizationValue(), HardBilling);
        // The order is confirm, send, then close. Cancelling the question sends nothing, and the
        // layer stays open until the response arrives.
        this.Ask(question, () => this.SendToEvent(
            new GameEventEncoreEventSelectDifficultyRequest { encore_event_id = EventId, difficulty = (int)difficulty },
            _ => CloseView(new PopEncoreEventDifficultSelectProperties { Difficulty = difficulty })));
    }
}
