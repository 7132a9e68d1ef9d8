/*
 * Lists the past fights of one event and opens what the player picks in a cell. The handlers and
 * cells are bound in InitializeOnce, the list is requested when the layer first appears, and
 * RefreshList then fills the scroll. Cell messages are answered only while this layer is on top,
 * with a replay, a result or the page of members.
 */
using Korvane.Town.Battle;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The player's latest fights in one event: to be watched again, read, or looked at for who took part.</summary>
public sealed class TownGameEventHistoryDialogLayer : ViewLayer<GameEventHistoryProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Node emptyObject = null!;

    /// <summary>
    /// The cells read this by index, so RefreshList replaces it before it gives the scroll the new
    /// count.
    /// </summary>
    IGameEventHistory[] models = [];

    GameEventHistoryProxy Histories => new(this, Properties);

    protected override void InitializeOnce()
    {
        this.WhileOnTop<GameEventHistoryCellDetailClickMessage>(TownBroker.Current, message => OpenMembers(message.Model));
        this.WhileOnTop<GameEventHistoryCellReplayClickMessage>(
            TownBroker.Current, message => RequestHistory(message.Model, QuestOf(message.Model).OpenReplay));
        this.WhileOnTop<GameEventHistoryCellResultDetailClickMessage>(
            TownBroker.Current, message => RequestHistory(message.Model, QuestOf(message.Model).OpenDetail));
        scroll.Fill<GameEventHistoryCell>(cell => cell.Setup(models[cell.Index], Properties.RaidId));
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppearOnce() =>
        Histories.List(Properties.As<EncoreEventHistoryProperties>().EncoreEventQuestId, RefreshList, () => CloseViewWhenOnTop());

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Only a return from a battle needs the music set again. A raid boss with a music file of
        // its own gets that file, and other events get the music of the event's top page.
        if (properties is not PopBattleProperties)
            return;
        var music = ComponentLocator.Get<BgmSwitcher>();
        if (Properties.RaidType.ToGameEvent(Properties.RaidId) is RaidBossData { BgmFileName: not "" and var file })
            music.SetupBgmForFileName(file);
        else
            music.SetupBgm(GameEventTopProperties.ViewName);
    }

    /// <summary>
    /// Histories without a room key give 0, which the proxy passes on only for raid bosses.
    /// </summary>
    static int KeyOf(IGameEventHistory model) => (model as IGameEventRaidBossHistory)?.RoomKey ?? 0;

    GameEventQuestRef QuestOf(IGameEventHistory model) => new(Properties.RaidType, Properties.RaidId, model.QuestId);

    void RefreshList(IGameEventHistory[] histories)
    {
        models = histories;
        emptyObject.SetActive(models.Length == 0);
        scroll.Setup(models.Length);
    }

    // A fight together stands under the name of its host, whom only a second request tells.
    void RequestHistory(IGameEventHistory model, Action<IBattleResult, IGameEventRoomMember?> open) =>
        Histories.Replay(model.HistoryId, KeyOf(model), battle =>
        {
            // The members are asked for only after the replay has arrived, so open runs once both
            // are there. Outside multi mode, and for a raid boss fought alone, the second request
            // is left out and the host is null; an empty member list gives null too.
            if (Properties.RaidMode == RaidMode.multi && model is not GameEventRaidBossHistory { is_single_mode: true })
                Histories.Members(model.HistoryId, KeyOf(model), members => open(battle, members.FirstOrDefault()));
            else
                open(battle, null);
        });

    void OpenMembers(IGameEventHistory model)
    {
        var choice = Properties.RaidType switch
        {
            RaidType.tower => new GameEventTowerCorpsChoiceProperties { StageId = model.QuestId },
            _ => new GameEventCorpsChoiceProperties { RaidQuestId = model.QuestId },
        };
        (choice.IsReplay, choice.ReplayRoomId, choice.ReplayRoomKey) = (true, model.HistoryId, KeyOf(model));
        ViewDirector.Push("TownGameEventCorpsChoice", choice.For(Properties));
    }
}
