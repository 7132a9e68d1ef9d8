using Korvane.Town.Profile;
using Korvane.Town.StageUpPass;

namespace Pellox.Common;

/// <summary>
/// What is new and what has been looked at is kept on the device. A preset player with a past has never used this one, and would find
/// a mark on everything that they have owned for weeks.
/// </summary>
static class PresetMemories
{
    const string LastPlayerKey = nameof(PresetMemories);

    /// <summary>After a sign-in. It acts once for each player, so what comes later is news as usual.</summary>
    public static void MakeUp()
    {
        var player = EntityRepository.Get<PlayerEntity>().Player;
        if (player.rank == 1 || Settings.GetString(LastPlayerKey) == player.player_id)
            return;
        Settings.SetString(LastPlayerKey, player.player_id);

        var card = ComponentLocator.Get<PlayerProfileBadgeHandler>();
        card.ViewProfileUnitStill();
        card.ViewProfileFrame([.. EntityRepository.Get<PlayerProfileEntity>().Frames.Select(frame => frame.ProfileFrame!.Id)]);
        ArchiveBadgeManager.UpdateSpecialBadge();
        foreach (var character in MasterDataManager.Current.Character)
            ArchiveBadgeManager.UpdateCharacterContentCountBadge(character.Id);
        EntityRepository.Get<LoginBonusEntity>().UpdateMonthlyLoginBonusListBadgeInfo();
        StageUpPassBadgeManager.Load().SetLastViewAt(ServerDateTime.Now);
        RoutineRunner.Run(SeeTheStore());
    }

    // Only the home screen's answer says when its shelves last changed.
    static IEnumerator SeeTheStore()
    {
        yield return Wait.Until(() => EntityRepository.GetOrNull<HomeEntity>() is not null);
        EntityRepository.Get<HomeEntity>().UpdateStoreShopTimestamp();
    }
}
