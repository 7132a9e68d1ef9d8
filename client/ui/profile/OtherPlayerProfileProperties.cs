/*
 * Carries the player detail, game mode and chat flag from PushProfile to the other player's card,
 * with the mode stored as an int.
 */
namespace Pellox.Common;

public sealed class OtherPlayerProfileProperties : Properties
{
    public GameMode GameMode { get => (GameMode)Get<int>("KeyGameMode"); set => Set("KeyGameMode", (int)value); }
    public bool IsFromChat { get => Get<bool>("KeyIsFromChat"); set => Set("KeyIsFromChat", value); }
    public PlayerDetailResponse? PlayerDetail { get => Get<PlayerDetailResponse>("KeyPlayerDetail"); set => Set("KeyPlayerDetail", value); }
}
