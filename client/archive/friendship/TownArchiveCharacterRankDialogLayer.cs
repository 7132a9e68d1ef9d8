/*
 * Lets the player look through the steps of one Friendship and collect those that are ready.
 * Refresh rebuilds the tab models from the current ranks and draws the grid, badges and counts for
 * the tab in view. A press in a cell arrives over TownBroker and goes to Unlock, which sends the
 * request and queues the rank-up show. When that show or another view closes, or the archive
 * reports new counts, Refresh runs again.
 */
using Korvane.Common;

namespace Korvane.Town.Archive;

/// <summary>The steps of one Friendship, a tab for each weapon type, and what has been done towards them.</summary>
public sealed class TownArchiveCharacterRankDialogLayer : ViewLayer<TownArchiveCharacterRankDialogProperties>
{
    const string RankUpViewName = "TownArchiveCharacterRankUp";

    public CommonUniqueDialog dialog = null!;
    public UITextureLoader face = null!;
    public Text characterName = null!;
    public Text starLevel = null!;

    /// <summary>In the order of <see cref="CharacterRankConditionType"/>.</summary>
    public List<Text> countTexts = [];

    public InfiniteGridScroll gridScroll = null!;
    public List<CommonBadge> tabBadges = [];
    public int reviewTriggerCharacterRank = 7;

    ArchiveCharacterRankTabModel[] tabModels = [];

    /// <summary>
    /// Empty while there is no tab at the dialog's index, so the grid can be set up with 0 rows.
    /// </summary>
    public ArchiveCharacterRankUpRewardModel[] Steps => Tab?.RewardModels ?? [];

    ArchiveCharacterRankTabModel? Tab => tabModels.ElementAtOrDefault(dialog.ViewTabIndex);
    /// <summary>
    /// Looked up on each use, so it follows updates; a character without ranks gets an empty set,
    /// in which no step is reached.
    /// </summary>
    ArchiveCharacterRank Ranks => Archive.GetCharacterRank(Properties.CharacterId) ?? new(Properties.CharacterId, []);

    static ArchiveEntity Archive => EntityRepository.Get<ArchiveEntity>();

    protected override void OnLayerAppearOnce()
    {
        this.PauseUnitEntrance();
        // A step's own show has the plate in it, and would be half covered.
        this.SuppressStillNotice();
        characterName.SetPerformerHeading(Properties.CharacterName);
        face.Show(PathType.AvatarThumbnail, Properties.SubUnitId);
        gridScroll.Fill<ArchiveCharacterRankUpRewardCell>(cell => cell.UpdateCell(Steps[cell.Index]));
        TownBroker.Current.Subscribe<RankUpDialogOnRankUpMessage>(message => Unlock(message.Step)).AddTo(this);
        this.WhileShown<UpdateArchiveCharacterConditionStatusMessage>(Broker.Default, _ => Refresh());
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.OnTabChanged.AddListener((_, _) =>
        {
            Refresh();
            gridScroll.ScrollToTop();
        });

        // Needed before Open, which takes its tab names and starting tab from these models.
        tabModels = ArchiveCharacterRankTabModel.CreateTabModels(Ranks);
        // FindIndex gives -1 when no tab belongs to the default weapon type, and Max turns that
        // into the first tab.
        dialog.Open(new()
        {
            ContentParameters = [.. tabModels.Select(tab => new ContentParameters(null, tab.WeaponType.ToName()))],
            StartTabIndex = Math.Max(0, Array.FindIndex(tabModels, tab => tab.RewardModels[0].Condition.IsDefaultWeaponType)),
        });
        dialog.SetTabGroupActive(tabModels.Length > 1);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        Refresh();
        // The rank is read after the collection, so reaching 7 by this step already counts with
        // the default trigger, while 6 does not. A missing rank compares as false.
        if (viewName == RankUpViewName && Tab is { } tab && Ranks.GetRank(tab.WeaponType)?.Rank >= reviewTriggerCharacterRank)
            ComponentLocator.Get<StoreReviewManager>().RequestReview(StoreReviewManager.ShowType.CharacterRankB2);
    }

    void Refresh()
    {
        tabModels = ArchiveCharacterRankTabModel.CreateTabModels(Ranks);
        gridScroll.Setup(Steps.Length);
        // Badges beyond the last tab are switched off, since a null status does not equal Already.
        foreach (var (index, badge) in tabBadges.Index())
            badge.SetActive(tabModels.ElementAtOrDefault(index)?.RewardModels[0].Status == RankUpStatus.Already);
        if (Tab is not { WeaponType: var weapon })
            return;
        starLevel.Set(Ranks.GetCharacterRank(weapon).max_star_level);
        // The condition types are numbered from 1 here and the texts from 0: the first text shows
        // type 1.
        foreach (var (index, text) in countTexts.Index())
            text.Set(Archive.GetCharacterRankConditionCount(Properties.CharacterId, weapon, (CharacterRankConditionType)(index + 1)));
    }

    void Unlock(ArchiveCharacterRankUpRewardModel step)
    {
        // Built before sending, while Tab and Steps are still those the player pressed in; the
        // response adds only the movie.
        var show = ShowFor(step);
        this.Send(new UnitCharacterRankUnlockRequest { unlock_character_rank_condition_id = step.Condition.Id }, response =>
        {
            show.MovieId = response.updated_items.FirstOrDefault(item => item.ItemType == ItemType.movie)?.id ?? 0;
            // The view for converted items goes in ahead of the show, and Dequeue is called only
            // when both are waiting.
            var queue = ComponentLocator.Get<ViewLayerQueue>();
            queue.Enqueue(ItemDialogUtility.CreateConvertView(response.converted_items, null, null));
            queue.Enqueue(RankUpViewName, show);
            queue.Dequeue();
        });
    }

    /// <summary>
    /// Gathers what the rank-up show displays. The earlier title is that of the step one lower in
    /// the same tab; step 1 has none before it, so it takes the first row of CharacterRank.
    /// </summary>
    TownArchiveCharacterRankUpProperties ShowFor(ArchiveCharacterRankUpRewardModel step)
    {
        var gifts = step.Rewards.Select(row => LocalizationText.Format("friendship.gift", row.ItemType.ToName(row.ItemId), row.Quantity));
        var plate = Array.Find(step.Rewards, row => row.ItemType == ItemType.still);
        return new()
        {
            SubUnitId = Properties.SubUnitId,
            CharacterId = Properties.CharacterId,
            CharacterName = Properties.CharacterName,
            BeforeTitle = Steps.FirstOrDefault(other => other.Condition.Order == step.Condition.Order - 1)?.Title
                ?? MasterDataManager.Current.CharacterRank[0].Name,
            Still = MasterDataManager.Current.Photo.FirstOrDefault(plate?.ItemId ?? 0),
            AfterTitle = step.Title,
            Content = string.Join('\n', step.IsShowPassiveSkill ? gifts.Append(step.PassiveSkill!.Text) : gifts),
        };
    }
}
