/*
 * Runs the quest screen of an elemental event: the area buttons, and the ladder, tries and deck of
 * the selected area. Areas, selection and deck are read afresh from the entity repository at each
 * use, so RefreshQuestList can redraw at any time. It does so when the layer appears, when the
 * detail request is answered and when an open area is clicked. A click on a quest must pass a
 * chain of checks before the corps choice opens.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Daily Lights: the six lights with their days, and the bill of the chosen one, whose name it holds as a state.</summary>
public sealed class TownGameEventElemenalEventQuestLayer : ViewLayer<RaidEventQuestListProperties>
{
    const string DeckEditConfirmViewName = "DeckEditConfirmView";

    [Below] public List<ElementalEventAreaButton> areaButtons = [];
    public QuestLadder questList = null!;
    public Text areaNameText = null!;
    public ElementTypeIcon seal = null!;
    public Text ruleText = null!;
    public Text challengeCountText = null!;
    public Tries tries = null!;
    public EventCastSummary cast = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton closeButton = null!;

    ElementalEventModel Model => EntityRepository.Get<GameEventEntity>().ElementalEvents.Get(Properties.RaidId);
    /// <summary>
    /// Entries without an Area are dropped here, which is what allows Area! on the elements. A
    /// button is tied to its area only by index, so drawing and clicking must both use this same
    /// order.
    /// </summary>
    GameEventElementalEventArea[] Areas =>
        [.. (Model.Areas ?? []).Where(area => area.Area is not null).OrderBy(area => area.Area!.DisplayOrder)];

    // In the bag, since the screen may be unloaded under a battle.
    int SelectedAreaId { get => Properties.Get<int>("KeyAreaId"); set => Properties.Set("KeyAreaId", value); }

    /// <summary>
    /// The stored choice comes first, even if that area has closed since, then the first open area,
    /// then the first of all. It is null only when there are no areas.
    /// </summary>
    GameEventElementalEventArea? Selected => Areas.FirstWith(area => area.area_id, SelectedAreaId)
        ?? Areas.FirstOrDefault(area => area.Area!.IsOpen()) ?? Areas.FirstOrDefault();

    int DeckSettingId => Selected?.Area?.ConditionalDeckSettingId ?? 0;

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        historyButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGameEventHistoryDialog", new GameEventHistoryProperties().For(Properties)));
        cast.editButton.OnClickUp.AddListener(EditDeck);
        // Each round has its own index, and Areas is read at the click, so a handler finds the
        // area that stands at its place then. Buttons past the last area are hidden and rely on
        // that to stay unclicked.
        foreach (var (index, areaButton) in areaButtons.Index())
            areaButton.button.OnClickUp.AddListener(() => OnClickArea(Areas[index].Area!));
        this.WhileOnTop<GameEventQuestListCellClickMessage>(Broker.Default, message => OnClickQuest(message.QuestID));
        this.WhileOnTop<GameEventQuestListCellClickLockMessage>(Broker.Default, message => OnClickLockedQuest(message.QuestID));
        // This is a plain subscription, not WhileOnTop, so that the deck summary also follows an
        // update that arrives while the party page lies above.
        Broker.Default.Subscribe<UpdatedElementalEventDeckMessage>(_ => ShowCast()).AddTo(this);
    }

    // The bills begin anew every morning, so what an earlier visit has learned will not do.
    protected override void OnLayerEnter() => this.SendToEvent(
        new GameEventElementalEventDetailRequest { elemental_event_id = Properties.RaidId }, _ => RefreshQuestList());

    /// <summary>
    /// Draws from what the entity holds now, without waiting for the answer to the detail request,
    /// which draws once more.
    /// </summary>
    protected override void OnLayerAppear() => RefreshQuestList();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (!properties.OpenResultIfFought() && viewName == GameEventLiveResultProperties.ViewName)
            Broker.Default.Publish(new SuppressHotdealMessage(false));
    }

    void RefreshQuestList()
    {
        var (areas, selected) = (Areas, Selected);
        // With five areas and six buttons, the sixth gets null and hides itself.
        foreach (var (index, areaButton) in areaButtons.Index())
            areaButton.Setup(areas.ElementAtOrDefault(index), areas.ElementAtOrDefault(index) == selected);
        if (selected?.Area is not { } area)
            return;
        var (ladder, left) = (new ElementalEventStageListModel(selected, Properties.RaidId), selected.challenge_count.remaining_count);
        questList.Setup(ladder.Models, ladder.FirstViewModel);
        areaNameText.Value = area.Name;
        ShowLight(area.ConditionalDeckSetting?.ElementType ?? UnitElementType.none);
        challengeCountText.Set(left);
        // The row is as long as the daily count, or longer if more tries are left: with a daily
        // count of 3, 1 left gives a row of 3, and 5 left a row of 5.
        tries.Setup(left, Math.Max(left, area.DailyResetChallengeCount));
        ShowCast();
    }

    void ShowCast() => cast.Setup(new ElementalEventDeck(Properties.RaidId, Model.GetDeck(DeckSettingId)));

    void ShowLight(UnitElementType light)
    {
        // The states of the other lights must be switched off as well, or that of the area shown
        // before would stay on.
        foreach (var each in Enum.GetValues<UnitElementType>())
            Node.SetState($"{each}", each == light);
        seal.Setup(light);
        ruleText.Set(LocalizationText.Get($"unit_element_type_{light}"));
    }

    void OnClickArea(ElementalEventAreaData area)
    {
        // A closed area only tells its days; the selection stays where it was.
        if (!area.IsOpen())
        {
            this.ShowToast(ElementalEventAreaButton.BuildConditionText(area));
            return;
        }
        SelectedAreaId = area.Id;
        RefreshQuestList();
    }

    void OnClickQuest(int questId)
    {
        var (selected, area) = (Selected!, Selected!.Area!);
        // The first check that fails decides what the player sees: tries left, the event being
        // open, a unit of the needed element, and last a deck with any battle points. An empty
        // deck leads to the editor if the player agrees. An event that is null passes the second
        // check.
        if (selected.challenge_count.remaining_count < 1)
            this.ShowLocalizedToast("ElementalEvent-NoRemainingCountToast");
        else if (Properties.GameEvent?.RaiseIfNotOpenOrNotActive() == true)
            return;
        else if (area.ConditionalDeckSetting is { IsElementalCondition: true } setting
            && !EntityRepository.Get<PlayerUnitEntity>().SubUnits.Any(unit => unit.Unit?.ElementType == setting.ElementType))
            Questions.Notice("NoDeckEditable", LocalizationText.Get("NoElementalUnitsMessage"), "party").Push();
        else if (Model.GetDeck(area.ConditionalDeckSettingId).TotalBattlePoint == 0)
            this.Ask(Questions.Of(DeckEditConfirmViewName, "DeckEditConfirm", "ElementalDeckNotEditMessage", "dialog_button_ok", "party"),
                EditDeck);
        else
            ViewDirector.Push("TownGameEventCorpsChoice", new GameEventCorpsChoiceProperties { RaidQuestId = questId }.For(Properties));
    }

    void OnClickLockedQuest(int questId)
    {
        var area = Selected!.Area!;
        // A comparison with null is false, so with nothing won yet the last toast is shown. With
        // order 3 as the top win, a click on order 2 says it is cleared, and one on order 5 that
        // the order must be kept.
        if (!area.IsOpen())
            this.ShowToast(ElementalEventAreaButton.BuildConditionText(area));
        else if (area.Quests.FirstOrDefault(questId)?.DisplayOrder <= Selected.TopClearedQuest?.DisplayOrder)
            this.ShowLocalizedToast("ElementalEvent-ClearedQuestToast");
        else
            this.ShowLocalizedToast("lights.in_order");
    }

    void EditDeck() => ViewDirector.Push("TownGameEventElementalParty", new ElementalEventPartySelectProperties
    {
        ConditionalDeckSettingId = DeckSettingId, ElementalEvent = Model,
    });
}
