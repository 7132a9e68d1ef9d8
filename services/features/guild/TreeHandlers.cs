/*
 * Answers a look at the guild's trees and the hanging of a lamp on one. Both replies are built by
 * Trees, which compares each tree's level with the one this member last saw and then overwrites
 * that memory, so even a look changes state. Experience belongs to the guild, while the lamps left
 * are counted on the player's own Today.
 */
using Korvane.Town.Guild;

namespace Korvane.Services;

static class TreeHandlers
{
    public static FlowerStandOverviewResponse Overview(FlowerStandOverviewRequest request, Call call) => new()
    {
        flower_stands = Trees(call.Player),
        remaining_enhance_count = TurnsLeft(call.Player),
        reset_enhance_count_at = call.Now.DayStart.AddDays(1).ToISOString(),
    };

    /// <summary>A tree that is full grown still takes lamps, and still gives Guild Buttons for them.</summary>
    public static FlowerStandEnhanceResponse Enhance(FlowerStandEnhanceRequest request, Call call)
    {
        var (player, guild, food) = (call.Player, call.Player.OwnGuild(), Tables.FlowerStandEnhanceItem.Row(request.enhance_item_id));
        // The item's row fixes the tree, the price and the experience, so the requested tree must
        // agree with it. Level 0 is a locked tree.
        if (food.FlowerStandId != request.flower_stand_id || guild.LevelOf(food.FlowerStandId) == 0 || TurnsLeft(player) <= 0)
            throw new Refusal(ErrorCodes.UsedUp, "This tree cannot be fed with that now.");
        call.Ledger.Pay(new Goods(food.ItemType, food.ItemId, food.ItemQuantity));
        call.Ledger.Give(new Goods(ItemType.medal, GuildUtility.MedalId, food.GuildMedalQuantity));
        player.Today.LampsHung++;
        guild.Feed(food.FlowerStandId, food.FlowerStandExp);
        player.TakeTheTreesKnacks();
        // Built once and used twice below, because a second call would find the new level already
        // seen and report no level up.
        var trees = Trees(player);
        return new()
        {
            flower_stands = trees,
            flower_stand = trees.First(tree => tree.flower_stand_id == food.FlowerStandId),
            remaining_enhance_count = TurnsLeft(player),
        };
    }

    internal static int TurnsLeft(Player player) => CommonSettingType.flower_stand_max_enhance_count.ToValue() - player.Today.LampsHung;

    /// <summary>A new level is told once.</summary>
    static FlowerStandEntity[] Trees(Player player)
    {
        var (guild, seen) = (player.OwnGuild(), player.Membership.SeenTreeLevels);
        return [.. Tables.FlowerStand.Select(tree =>
        {
            var (level, before) = (guild.LevelOf(tree.Id), seen.GetValueOrDefault(tree.Id));
            // With 3 seen and 4 reached, this reply says level up and the next does not.
            seen[tree.Id] = level;
            return new FlowerStandEntity
            {
                flower_stand_id = tree.Id,
                exp = guild.TreeExp.GetValueOrDefault(tree.Id),
                is_locked = level == 0,
                is_level_up = level > before,
            };
        })];
    }
}
