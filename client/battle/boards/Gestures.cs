namespace Korvane.Town.Battle;

/// <summary>What a figure does on the boards, on top of its breathing.</summary>
static class Gestures
{
    public const string WindUp = "windup";
    public const string Strike = "strike";
    public const string Flinch = "flinch";
    public const string Dodge = "dodge";
    public const string Sing = "sing";
    public const string Dizzy = "dizzy";
    public const string Bow = "bow";
    public const string Walk = "walk";

    public const int Track = 1;
}
