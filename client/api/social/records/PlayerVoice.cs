/*
 * Records a voice id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerVoice
{
    public string inserted_at = "";
    public int voice_id;
}
