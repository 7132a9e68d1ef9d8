/*
 * Holds the player's archive, which is filled in two steps: the constructor takes owned content
 * and condition counts, and InitializeRank brings the ranks later. Until then rank lookups give
 * null and rank updates do nothing. Changes are made first and then announced on the broker, where
 * ArchiveBadgeManager listens to work out its badges again. The chosen galleries are the part that
 * is written back to the settings.
 */
namespace Korvane.Network.Entities;

/// <summary>The stills, voices and movies that the player owns, and each character's rank and chosen gallery.</summary>
public sealed partial class ArchiveEntity : Entity<ArchiveEntity>
{
    readonly List<ArchiveConditionStatus> conditionStatusList = [];
    /// <summary>
    /// Loaded before the constructor's body runs, so RefreshGalleries already has them to go
    /// through.
    /// </summary>
    readonly List<ArchiveCharacterGallery> galleries =
        PlayerPrefsJson.GetPrefsList<ArchiveCharacterGallery>(PlayerPrefsKeys.ArchiveCharacterGalleries);

    public ArchiveEntity(PlayerPhoto[] stills, PlayerVoice[] voices, PlayerMovie[] movies, CharacterCharacterRankUnitCondition[] conditions)
    {
        (this.stills, this.voices, this.movies) = ([.. stills], [.. voices], [.. movies]);
        UpdateCharacterRankConditionStatus(conditions);
        RefreshGalleries();
    }

    /// <summary>In the order of the characters' readings; empty until the archive's index has been asked for.</summary>
    public ArchiveCharacterRank[] OrderCharacterRanks { get; private set; } = [];

    public void InitializeRank(ArchiveIndexResponse response)
    {
        // Records come one per character and weapon type and are gathered by character. Characters
        // missing from the master data are dropped first, since the sort reads Character! and
        // would fail on them.
        OrderCharacterRanks =
        [
            .. response.player_character_ranks
                .GroupBy(rank => rank.character_id)
                .Where(ranks => MasterDataManager.Current.Character.FirstOrDefault(ranks.Key) is not null)
                .Select(ranks => new ArchiveCharacterRank(ranks.Key, [.. ranks]))
                .OrderBy(rank => rank.Character!.Phonetic, ReadingComparer.Instance),
        ];
        Broker.Default.Publish(new UpdateArchiveContentMessage());
    }

    public ArchiveCharacterRank[] GetValidCharacterRanks() => Array.FindAll(OrderCharacterRanks, rank => rank.IsValid);

    /// <summary>
    /// Gives null for a character the archive does not show. Updates use FindRank instead, so
    /// hidden characters still stay current.
    /// </summary>
    public ArchiveCharacterRank? GetCharacterRank(int characterId) => FindRank(characterId) is { IsValid: true } rank ? rank : null;

    /// <summary>
    /// For a shown character without a record of this weapon type, the lookup adds an empty one and
    /// returns it.
    /// </summary>
    public CharacterPlayerCharacterRank? GetCharacterRank(int characterId, WeaponType weaponType) =>
        GetCharacterRank(characterId)?.GetCharacterRank(weaponType);

    public void UpdateRank(CharacterPlayerCharacterRank updateRank)
    {
        if (FindRank(updateRank.character_id) is not { } rank)
            return;
        rank.Update(updateRank);
        Broker.Default.Publish(new UpdateArchiveCharacterRankMessage());
    }

    /// <summary>
    /// The rank itself publishes the message, and only if the star level rises: with 4 held, a unit
    /// of 3 or 4 stars changes nothing.
    /// </summary>
    public void UpdateUnit(UnitPlayerSubUnit unit) => FindRank(unit.character.character_id)?.UpdateUnit(unit);

    public ArchiveConditionStatus? GetConditionStatus(int characterId, WeaponType weaponType) =>
        conditionStatusList.FirstWith(status => (status.CharacterId, status.WeaponType), (characterId, weaponType));

    public int GetCharacterRankConditionCount(int characterId, WeaponType weaponType, CharacterRankConditionType type) =>
        GetConditionStatus(characterId, weaponType)?.GetCount(type) ?? 0;

    public void UpdateCharacterRankConditionStatus(CharacterCharacterRankUnitCondition[] conditions)
    {
        foreach (var condition in conditions)
        {
            // The first report for a pair creates its status; later ones go into the same object,
            // which keeps the higher count.
            if (GetConditionStatus(condition.CharacterId, condition.WeaponType) is not { } status)
                conditionStatusList.Add(status = new(condition.CharacterId, condition.WeaponType));
            status.UpdateCount(condition.ConditionType, condition.value);
        }
        // Sent once for the whole batch, not for each condition, and also when the batch is empty.
        Broker.Default.Publish(new UpdateArchiveCharacterConditionStatusMessage());
    }

    public ArchiveCharacterGallery? GetSelectCharacterGallery(int characterId) =>
        galleries.FirstWith(gallery => gallery.CharacterId, characterId);

    public void UpdateCharacterGallery(int characterId, int galleryId)
    {
        // A character has one chosen gallery at most, so a new choice takes the place of the old.
        galleries.ReplaceOrAdd(new(characterId, galleryId), gallery => gallery.CharacterId);
        SaveGalleries();
    }

    /// <summary>Forgets chosen galleries whose unit is neither offered in this region nor owned.</summary>
    public void RefreshGalleries()
    {
        // Without a PlayerUnitEntity nothing counts as owned, and only galleries of units offered
        // in this region are kept.
        var owned = EntityRepository.Get<PlayerUnitEntity>()?.SubUnits ?? [];
        // A gallery that is gone from the master data has no SubUnit and so is forgotten too.
        bool IsUsable(ArchiveCharacterGallery gallery) =>
            gallery.Gallery?.SubUnit is { } kind && (kind.IsEnabledRegion || owned.Any(unit => unit.character.unit_id == kind.Id));

        // Settings and listeners are left alone when nothing was removed.
        if (galleries.RemoveAll(gallery => !IsUsable(gallery)) > 0)
            SaveGalleries();
    }

    ArchiveCharacterRank? FindRank(int characterId) => OrderCharacterRanks.FirstWith(rank => rank.CharacterId, characterId);

    void SaveGalleries()
    {
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.ArchiveCharacterGalleries, galleries);
        Broker.Default.Publish(new UpdateArchiveCharacterGalleryMessage());
    }
}
