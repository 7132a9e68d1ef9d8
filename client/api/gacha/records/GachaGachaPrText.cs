/*
 * Carries two lines of promotional text for a lineup group.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaGachaPrText
{
    public string text1 = "";
    public string text2 = "";
}
