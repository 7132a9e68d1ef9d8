/*
 * Looks up flyer codes and pays out their goods. List and Receive both start with Find, which
 * checks the code and then the term of its campaign, so neither gets as far as the players with a
 * wrong or expired code. List shows which of the account's players have used the code, while
 * Receive marks it as used for one of them and posts the goods. The marks are kept in
 * Player.UsedCodes, apart for each world.
 */
namespace Korvane.Services;

/// <summary>Codes on flyers. Each can be used once in every world in which the account plays.</summary>
static class SerialHandlers
{
    static readonly List<Sheet.Line> Codes = Sheets.Read("SerialCodes");

    public static PlayerUnsignedSerialListResponse List(PlayerUnsignedSerialListRequest request, Call call)
    {
        var code = Find(request.campaign_id, request.serial_code, call);
        var players = call.Game.Players.FindAll(player => player.AccountId == call.AccountId);
        return new()
        {
            reward_list = [.. code.Goods().Select(goods => goods.ToRecord())],
            world_limitation = new() { loggedin_world_ids = [.. players.Select(player => player.WorldId)] },
            info_list = [.. players.Select(player => new SerialUrlSchemeInfo
            {
                is_received = player.UsedCodes.Contains(code["Code"]),
                world_info = new()
                {
                    world_id = player.WorldId,
                    world_group_id = Tables.World.FirstOrDefault(player.WorldId)?.WorldGroupId ?? 0,
                    player_name = player.Name,
                    player_rank = player.Rank,
                    profile_icon_id = player.Profile.IconId,
                    last_loggedin_at = player.SignedInAt.ToISOString(),
                },
            })],
        };
    }

    public static PlayerUnsignedSerialReceiveResponse Receive(PlayerUnsignedSerialReceiveRequest request, Call call)
    {
        var code = Find(request.campaign_id, request.serial_code, call);
        // The request names the world, so the goods may go to another of the account's players
        // than the one in the caller's world.
        var player = call.Game.PlayerOf(call.AccountId, request.world_id) ?? throw new Refusal("Korvane.Serial.UnreceivableWorldError");
        // Add returns false for a code that is already in the set, so this one call both tests and
        // marks. It stores the spelling of the sheet, not that of the request, so the same code
        // typed in other letter case is still recognised as used.
        if (!player.UsedCodes.Add(code["Code"]))
            throw new Refusal("Korvane.Serial.AlreadyReceivedError");
        Post.Send(player, call.Now, new("For the code on the flyer", "ちらしの合言葉のお礼です"), code.Goods(), PresentTabType.Important);
        return new();
    }

    static Sheet.Line Find(int campaignId, string text, Call call)
    {
        // Campaign and text must match on the same line, so a code from another campaign is
        // refused just like an unknown one.
        var code = Codes.Find(line =>
                line.Whole("CampaignId") == campaignId && line["Code"].Equals(text, StringComparison.OrdinalIgnoreCase))
            ?? throw new Refusal("Korvane.Serial.NotExistsCodeError");
        var campaign = Tables.UrlSchemeCampaign.Row(campaignId);
        return call.Now.IsWithin(campaign.StartAt, campaign.EndAt) ? code : throw new Refusal("Korvane.Serial.OutOfTermError");
    }
}

public sealed partial class Player
{
    public HashSet<string> UsedCodes { get; init; } = [];
}
