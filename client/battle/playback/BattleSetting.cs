/*
 * Holds the log's text colours and gives each as a hex string, which the effect handlers pass as
 * an argument to their lines.
 */
using SkiaSharp;

namespace Korvane.Town.Battle;

/// <summary>The colours of the log. Texts take them as RRGGBB.</summary>
public sealed class BattleSetting : DataAsset
{
    public SKColor playerLogColor = new(0xA3, 0xE8, 0xFF);
    public SKColor enemyLogColor = new(0xF7, 0x95, 0xB3);
    public SKColor damageLogColor = new(0xFF, 0xFB, 0x8D);
    public SKColor recoveryLogColor = new(0x8D, 0xFF, 0x9D);
    public SKColor skillLogColor = new(0xE5, 0xB4, 0xFF);

    /// <summary>
    /// Worked out on first reading and then kept, so a later change of the colour field does not
    /// reach the string.
    /// </summary>
    public string PlayerLogColorString => field ??= Digits(playerLogColor);
    public string EnemyLogColorString => field ??= Digits(enemyLogColor);
    public string DamageLogColorString => field ??= Digits(damageLogColor);
    public string RecoveryLogColorString => field ??= Digits(recoveryLogColor);
    public string SkillLogColorString => field ??= Digits(skillLogColor);

    /// <summary>
    /// Leaves out alpha and pads each channel to two digits: 8D, FF, 9D becomes 8DFF9D.
    /// </summary>
    static string Digits(SKColor color) => $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
}
