/*
 * Changes the player's calling card and takes payment for borders that have a price. Update sends
 * the requested changes one by one through Apply, which checks and stores them on the profile, and
 * then tests the rules that span several fields. BuyFrame records a paid border in PaidFrameIds,
 * which MayWearFrame consults when Apply is asked to put that border on. Refusals leave these
 * methods as exceptions.
 */
namespace Korvane.Services;

public sealed partial class Player
{
    /// <summary>A border with a price comes on approval: it is held, but cannot be worn until it is paid for.</summary>
    public HashSet<int> PaidFrameIds { get; init; } = [];

    public bool MayWearFrame(int id) =>
        Quantity(ItemType.profile_frame, id) > 0 && (Tables.ProfileFrame.Row(id).Price == 0 || PaidFrameIds.Contains(id));
}

/// <summary>Changes to the player's own calling card.</summary>
static class CardHandlers
{
    /// <summary>
    /// Counted in UTF-16 units by string.Length: 140 passes, 141 is refused.
    /// </summary>
    const int LongestDescription = 140;

    public static PlayerProfileUpdateResponse Update(PlayerProfileUpdateRequest request, Call call)
    {
        // The spread runs every Apply here, in request order. Left as a lazy query, the checks
        // below would see the card before its changes.
        PlayerProfileUpdateParam[] taken = [.. request.update_params.Select(change => Apply(change, call))];
        var card = call.Player.Profile;
        // The icon's border is matched to the performer on the icon, who may differ from the one
        // on the card.
        var iconUnitId = Tables.ProfileIcon.Row(card.IconId).SubUnitId;
        if (!Fits(Tables.ProfileFrame.Row(card.FrameId).CharacterId, card.UnitId)
            || !Fits(Tables.ProfileIconFrame.Row(card.IconFrameId).CharacterId, iconUnitId))
            throw Refusal.Outdated("That border belongs to another performer.");
        // Compared only after all changes, so one request can swap the two: 5 and 7 become 7 and 5
        // without being refused halfway.
        if (card.EmblemId == card.SubEmblemId)
            throw Refusal.Outdated("A nickname cannot be worn twice.");
        return new() { update_params = taken };
    }

    public static PlayerProfileFrameBuyResponse BuyFrame(PlayerProfileFrameBuyRequest request, Call call)
    {
        var (player, id) = (call.Player, request.profile_frame_id);
        // Only a border that is held, has a price and is not yet paid for gets past this, so a
        // repeated purchase is refused before any payment.
        if (player.Quantity(ItemType.profile_frame, id) == 0 || player.MayWearFrame(id))
            throw Refusal.Outdated($"The border {id} is not waiting to be paid for.");
        // Payment comes first: if Pay throws, the border stays unpaid.
        call.Ledger.Pay(Goods.SeaGlass(Tables.ProfileFrame.Row(id).Price));
        player.PaidFrameIds.Add(id);
        return new() { activated_profile_frame = new() { profile_frame_id = id, inserted_at = call.Now.ToISOString() } };
    }

    /// <summary>
    /// Character 0 marks a border that suits everyone; the unit is then not looked up at all.
    /// </summary>
    static bool Fits(int characterId, int unitId) => characterId == 0 || characterId == Tables.SubUnit.Row(unitId).CharacterId;

    static PlayerProfileUpdateParam Apply(PlayerProfileUpdateParam change, Call call)
    {
        var (player, card, shown) = (call.Player, call.Player.Profile, call.Player.Profile.Shown);
        // Each arm stores the value and also yields it. An arm whose "when" guard fails falls
        // through to the refusal at the end, just like an unknown type.
        object taken = change.ProfileUpdateType switch
        {
            ProfileUpdateType.name => Rename(SignInHandlers.CheckedName(change.value), call),
            ProfileUpdateType.description => card.Description = CheckedDescription(change.value),
            ProfileUpdateType.emblem => card.EmblemId = Owned(ItemType.emblem),
            ProfileUpdateType.sub_emblem => card.SubEmblemId = Read<int>() == 0 ? 0 : Owned(ItemType.emblem),
            ProfileUpdateType.profile_icon => card.IconId = Owned(ItemType.profile_icon),
            ProfileUpdateType.profile_icon_frame => card.IconFrameId = Owned(ItemType.profile_icon_frame),
            ProfileUpdateType.profile_frame when player.MayWearFrame(Read<int>()) => card.FrameId = Read<int>(),
            ProfileUpdateType.sub_unit_id when player.MetUnitIds.Contains(Read<int>()) => card.UnitId = Read<int>(),
            ProfileUpdateType.profile_display_pvp_ranking => shown.is_pvp_ranking_display = Read<bool>(),
            ProfileUpdateType.profile_display_guild_raid_best_score => shown.is_guild_raid_best_score_display = Read<bool>(),
            ProfileUpdateType.profile_display_max_stage => shown.is_cleared_max_stage_display = Read<bool>(),
            ProfileUpdateType.profile_display_max_lesson_stage => shown.is_cleared_max_lesson_stage_display = Read<bool>(),
            ProfileUpdateType.profile_display_multi_pvp_ranking => shown.is_multi_pvp_ranking_display = Read<bool>(),
            _ => throw Refused(),
        };
        // The answer is built from the stored value, not the text received: "007" for an icon
        // comes back as "7", "true" as "True".
        return new(change.ProfileUpdateType, $"{taken}");

        // Text that is missing or does not parse as T is refused, so no arm stores a default by
        // accident.
        T Read<T>() where T : IParsable<T> => T.TryParse(change.value, null, out var value) ? value : throw Refused();
        int Owned(ItemType type) => player.Quantity(type, Read<int>()) > 0 ? Read<int>() : throw Refused();
        // Only builds the refusal; the callers throw it, which lets it stand in expressions of any
        // type.
        Refusal Refused() => Refusal.Impossible($"The card cannot take that {change.ProfileUpdateType}.");
    }

    static string Rename(string name, Call call)
    {
        // Both refusals come before the payment, so an unchanged or reserved name costs nothing.
        if (name == call.Player.Name)
            throw new Refusal("Korvane.Player.SameNameError");
        if (SignInHandlers.IsReserved(name))
            throw new Refusal("Korvane.NgWord.NgWordToastError");
        call.Ledger.Pay(Goods.SeaGlass(CommonSettingType.change_player_name_price.ToValue()));
        return call.Player.Name = name;
    }

    /// <summary>
    /// The order of the arms matters: the first catches null, which the later ones would fail on.
    /// Line feeds are allowed, but other control characters, such as tabs and carriage returns, are
    /// not.
    /// </summary>
    static string CheckedDescription(string words) => words switch
    {
        _ when string.IsNullOrWhiteSpace(words) => throw new Refusal("Korvane.InputString.WordIsBlankError"),
        _ when words.Length > LongestDescription || words.Any(letter => char.IsControl(letter) && letter != '\n') =>
            throw new Refusal("Korvane.NgWord.DisabledWordToastError"),

        // A card is no place for links.
        _ when words.Contains("://", StringComparison.Ordinal) => throw new Refusal("Korvane.NgWord.NgWordToastError"),
        _ => words,
    };
}
