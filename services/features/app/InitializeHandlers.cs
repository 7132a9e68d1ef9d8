/*
 * Builds the answer that initializes a player's client from the caller's own state and banners,
 * then passes it to the Gazette.
 */
namespace Korvane.Services;

static class InitializeHandlers
{
    /// <summary>Every feature adds its own share; see <see cref="Shares"/>.</summary>
    public static PlayerInitializeResponse Initialize(PlayerInitializeRequest request, Call call)
    {
        var response = new PlayerInitializeResponse
        {
            player_start_at = call.Player.StartedAt.ToISOString(),
            player_tutorial_ids = [.. call.Player.TutorialIds],
            event_news_for_target_player = BannerHandlers.Banners(call, isPersonal: true),
        };
        // The result of Greet is not used, so what it adds has to go into this same response
        // object.
        new Gazette(call).Greet(response, request.announcement_confirmed_at);
        return response;
    }
}
