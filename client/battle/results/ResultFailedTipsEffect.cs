/*
 * Plays the loss panel with a portrait and a tip, and offers a button to the screen the tip points
 * to. Play starts the base timeline, ShowTips picks the tip and records it as seen, and the chosen
 * tip in failedTips then decides whether the button appears and where it leads. Choose is a pure
 * selection from master data and the seen record, while ShowTips does the saving.
 */
using Korvane.Town.Gacha;
using static MasterData.BattleFailedTipsTransitionType;

namespace Korvane.Town.Battle;

/// <summary>
/// A loss, with a tip on growing stronger: a new one while there is any, and then the old ones in turn. Whoever loses a Finale with an
/// empty place, and has somebody for it, is told of that each time.
/// </summary>
public sealed class ResultFailedTipsEffect : ResultEffectBase
{
    const string CastsViewName = "TownMemberPartySelect";

    public AvatarLargeMask avatarLarge = null!;
    public UITextureLoader tipsTexture = null!;
    public CommonPushButton transitionButton = null!;

    /// <summary>
    /// Set by ShowTips and read later by the click handler; null when no tip was found.
    /// </summary>
    BattleFailedTipsData? failedTips;

    /// <summary>
    /// Unseen tips come first, lowest id first, if rank and stage allow. Otherwise seen tips take
    /// turns, without a new check of rank or stage. With 1, 2, 3 seen and 2 current, the result is
    /// 3, and the time after that nothing is higher, so it starts again at 1. The turns follow the
    /// table's order. Null means no tip suits the mode.
    /// </summary>
    public static BattleFailedTipsData? Choose(GameMode gameMode, FailedTipsSave.DisplayedTips seen, int clearedStageNumber, int rank)
    {
        var tables = MasterDataManager.Current;
        var candidates = tables.BattleFailedTips.Where(tip => tip.BattleFailedTipsDisplayType is var type
            && (type == BattleFailedTipsDisplayType.all || type == DisplayTypeOf(gameMode))).ToLookup(tip => seen.TipsIds.Contains(tip.Id));
        return candidates[false].Where(tip => tip.Rank <= rank && IsReached(tip.StageId)).MinBy(tip => tip.Id)
            ?? candidates[true].FirstOrDefault(tip => tip.Id > seen.CurrentTipsId)
            ?? candidates[true].FirstOrDefault();

        // Stage 0 means no condition. A stage missing from the table gives null, and comparing
        // null is false, so its tip is held back. Stage number 30 counts as reached from 30
        // cleared.
        bool IsReached(int stageId) =>
            stageId == 0 || tables.ProduceStage.FirstOrDefaultWithErrorLog(stageId)?.Number <= clearedStageNumber;
    }

    /// <param name="subUnitIds">Those of whom one is shown, if not the player's deck for that mode.</param>
    public void Play(GameMode gameMode, int[]? subUnitIds)
    {
        // The argument's name picks the base overload; a bare null would also fit this method's
        // own int[] parameter.
        Play(gameMode, onDone: null);
        ShowTips(gameMode);
        // Must follow ShowTips, which sets failedTips. The pattern covers boss and lesson
        // together, and the destination is required for both.
        transitionButton.Node.SetActive(gameMode is GameMode.boss or GameMode.lesson && DestinationOf(failedTips) is not null);
        int shown;
        if (subUnitIds is null)
            avatarLarge.SetupRandomInDeck(gameMode, AvatarLargeMask.FaceType.Sad, isBreakMode: true, out shown, isSkinEnable: true);
        else
            avatarLarge.SetupRandomInSubUnits(subUnitIds, AvatarLargeMask.FaceType.Sad, isBreakMode: true, out shown, isSkinEnable: true);
        PlayVoice(gameMode, isWin: false, shown);
        UISounds.Play(SeType.FailedCharacterResult);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        transitionButton.OnClickUp.AddListener(OnClickTransition);
    }

    /// <summary>
    /// The result is matched alongside tips marked for all modes, so a mode without a kind of its
    /// own gets just those.
    /// </summary>
    static BattleFailedTipsDisplayType DisplayTypeOf(GameMode gameMode) => gameMode switch
    {
        GameMode.boss => BattleFailedTipsDisplayType.boss,
        GameMode.lesson => BattleFailedTipsDisplayType.lesson,
        GameMode.raid => BattleFailedTipsDisplayType.raid,
        _ when gameMode.IsPvp() || gameMode.IsPvpEx() => BattleFailedTipsDisplayType.pvp,
        _ => BattleFailedTipsDisplayType.all,
    };

    /// <summary>
    /// Null means the tip leads nowhere, which hides the button. A member tip may name its own view
    /// and falls back to the general member view when its parameter is empty.
    /// </summary>
    static string? DestinationOf(BattleFailedTipsData? tip) => tip?.BattleFailedTipsTransitionType switch
    {
        inventory => "TownInventory",
        mission => "TownMissionDialog",
        gacha => "TownGachaTop",
        member => tip.TransitionParameter is [_, ..] viewName ? viewName : "TownMember",
        _ => null,
    };

    /// <summary>
    /// Picks the end of the label's text key: an inventory tip gives "inventory", a member tip with
    /// a parameter gives that view's name, and one without gives "member".
    /// </summary>
    static string LabelOf(BattleFailedTipsData tip) =>
        tip is { BattleFailedTipsTransitionType: member, TransitionParameter: [_, ..] viewName }
            ? viewName
            : $"{tip.BattleFailedTipsTransitionType}";

    /// <summary>
    /// "12" gives 12. An empty parameter gives 0 silently, while other text that is not a number
    /// also gives 0 but logs an error.
    /// </summary>
    static int MenuIdOf(string parameter)
    {
        if (!int.TryParse(parameter, out var menuId) && parameter != "")
            Log.Error($"ガチャ遷移先IDが正しくありません ID{parameter}");
        return menuId;
    }

    void ShowTips(GameMode gameMode)
    {
        var save = new FailedTipsSave();
        // The tip about an empty place goes before Choose and ignores the seen record, so it can
        // repeat. It is still recorded below, and the turns then go on from its id.
        failedTips = gameMode == GameMode.boss && EntityRepository.Get<DeckEntity>().IsSomebodyLeftOut
            ? MasterDataManager.Current.BattleFailedTips.FirstWith(tip => tip.TransitionParameter, CastsViewName)
            : Choose(
                gameMode, save.TargetDisplayedTips, EntityRepository.Get<ProduceEntity>().ClearedMaxStageNumber,
                EntityRepository.Get<PlayerEntity>().Player.rank);
        // Nothing is recorded here, and since a null tip has no destination, Play hides the
        // button.
        if (failedTips is null)
        {
            Log.Error("FailedTipsの取得に失敗しました。");
            return;
        }
        tipsTexture.Show(ResourcePaths.Format(PathType.TutorialTipsImage, failedTips.ResourceId, ResourcePaths.LanguageSuffix));
        if (DestinationOf(failedTips) is not null)
            transitionButton.LabelText = LocalizationText.Get($"battle.tip.{LabelOf(failedTips)}");
        save.TargetDisplayedTips.Setup(failedTips.Id);
        save.Save();
    }

    /// <summary>
    /// Can rely on a tip and a destination, because Play shows the button only when both exist.
    /// </summary>
    void OnClickTransition() => ViewDirector.Current.Replace(
        DestinationOf(failedTips)!,
        failedTips!.BattleFailedTipsTransitionType switch
        {
            mission => new Mission.TownMissionDialogProperties { IsFromBattle = true },
            gacha => new TownGachaTopProperties { MenuId = MenuIdOf(failedTips.TransitionParameter) },
            _ => null,
        });
}
