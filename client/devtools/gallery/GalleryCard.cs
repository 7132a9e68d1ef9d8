/*
 * Feeds a profile card either from the signed-in player or from an invented answer. The page
 * starts with `ShowNext`, and each further call builds another `PlayerDetailResponse`;
 * `frameIndex` counts these calls and decides the frame, the performer and whether the card is
 * full or bare.
 */
namespace Pellox.Development;

/// <summary>Shows a made-up player's card, or the signed-in player's own.</summary>
public sealed class GalleryCard : Component
{
    [Below] public CommonPlayerProfile card = null!;

    int frameIndex;

    public void ShowMine()
    {
        if (EntityRepository.GetOrNull<PlayerEntity>() is null)
            this.ShowLocalizedToast("gallery.card.nobody");
        else
            card.SetupMyself();
    }

    public void ShowNext()
    {
        var frames = MasterDataManager.Current.ProfileFrame.ToArray();
        // Every second card is bare: no guild data, a name of twenty wide letters, no description,
        // and its display settings off.
        var isBare = frameIndex % 2 == 1;
        var answer = new PlayerDetailResponse();
        answer.target_player.guild =
            isBare ? new() : new() { guild_id = 1, name = "The Second Chair", icon_id = 2, icon_background_id = 1 };
        // Members are assigned in the order written, and `frameIndex` goes up within the
        // performer's id, so the frame's id has to stay above it to use the same count. Counts 0
        // to 4 give performers 105 down to 101, and 5 starts again at 105; the frames go round
        // likewise, beginning with the third if there are that many.
        answer.target_player.profile = new()
        {
            name = isBare ? "WWWWWWWWWWWWWWWWWWWW" : LocalizationText.Get("gallery.card.name"),
            description = isBare ? "" : LocalizationText.Get("gallery.card.words"),
            profile_frame_id = frames[(frameIndex + 2) % frames.Length].Id,
            profile_sub_unit_id = 105 - frameIndex++ % 5,
            profile_icon_id = 101,
            profile_icon_frame_id = 2,
            emblem_id = 1,
            sub_emblem_id = isBare ? 0 : 4,
            rank = 27,
            world_id = 3,
            sub_unit_count = 31,
            deck_total_battle_point = 71_240,
            multi_pvp_league = 3,
            multi_pvp_ranking = 3,
            profile_display_item = new() { cleared_max_stage_id = 26, pvp_ranking = 214, pvp_ranking_type = (int)PvpRankingType.ranked },
            profile_display_setting =
                new() { is_cleared_max_stage_display = !isBare, is_pvp_ranking_display = !isBare, is_multi_pvp_ranking_display = !isBare },
        };
        card.Setup(answer, isGuildDetailButtonActive: !isBare);
    }

    protected override void OnStart() => ShowNext();
}
