/*
 * Holds one performer's appearance as an immutable record and derives a second outfit from it.
 * InOtherOutfit copies the record with a with expression whose right-hand sides read the old
 * values, so no entry sees another's new one. Body measures, face, skin and hair carry over, while
 * clothes and colours change. The change is no toggle: Raincoat becomes Captain, and a second call
 * gives Tailcoat.
 */
namespace Korvane.Painter;

/// <summary>What a performer is made of: parts, measures and three colours.</summary>
sealed record Look
{
    public Temper Temper { get; init; }
    public Face Face { get; init; }
    public Nose Nose { get; init; }
    public Eyes Eyes { get; init; }
    public Hair Hair { get; init; }
    /// <summary>
    /// Hair decides first in InOtherOutfit: Tower, Bun, Wings or Quiff leaves the head bare
    /// whatever hat was worn. With other hair, a bare head gets a Wreath.
    /// </summary>
    public Hat Hat { get; init; }
    public Beard Beard { get; init; }
    /// <summary>
    /// InOtherOutfit turns a value that its switch doesn't list, such as Poncho, into Robe; Gown
    /// stays Gown.
    /// </summary>
    public Dress Dress { get; init; }
    public Neck Neck { get; init; }
    public Prop Prop { get; init; }
    public Tool Tool { get; init; }
    public Feet Feet { get; init; }
    /// <summary>
    /// Recomputed for the gala from the old Dress, so a Hose is dropped and only Tunic or Jumper
    /// brings a Cape.
    /// </summary>
    public Back Back { get; init; }
    public Cloth Cloth { get; init; }
    public Pet Pet { get; init; }

    /// <summary>What the hand without the prop does.</summary>
    public Stance Stance { get; init; }

    /// <summary>The icon that <see cref="Stance.Carry"/> holds.</summary>
    public string? Keepsake { get; init; }

    public bool Freckles { get; init; }
    public bool Glasses { get; init; }
    public bool Old { get; init; }
    public float Leg { get; init; }
    public float Torso { get; init; }
    public float Shoulder { get; init; }
    public float Waist { get; init; }
    public float Head { get; init; }
    public float Tilt { get; init; }
    public float Turn { get; init; }
    public float Lean { get; init; }
    public SKColor Skin { get; init; }
    public SKColor HairColour { get; init; }
    /// <summary>
    /// Trades places with Second in the gala outfit, while Trim stays as it was.
    /// </summary>
    public SKColor Main { get; init; }
    public SKColor Second { get; init; }
    public SKColor Trim { get; init; }

    /// <summary>The same performer dressed for a gala night.</summary>
    public Look InOtherOutfit() =>
        this with
        {
            Main = Second,
            Second = Main,
            Cloth = Cloth == Cloth.Stars ? Cloth.Dots : Cloth.Stars,
            Dress = Dress switch
            {
                Dress.Raincoat or Dress.Tailcoat => Dress.Captain,
                Dress.Tunic or Dress.Tutu => Dress.Doublet,
                Dress.Captain or Dress.Longcoat or Dress.Jumper or Dress.Doublet or Dress.DivingSuit => Dress.Tailcoat,
                Dress.Robe => Dress.Longcoat,
                Dress.Apron or Dress.Skirt or Dress.Gown => Dress.Gown,
                _ => Dress.Robe,
            },
            Back = Dress is Dress.Tunic or Dress.Jumper ? Back.Cape : Back.None,
            Neck = Neck == Neck.Bow ? Neck.Ruff : Neck.Bow,
            Hat = Hair is Hair.Tower or Hair.Bun or Hair.Wings or Hair.Quiff
                ? Hat.None
                : Hat switch
                {
                    Hat.None or Hat.Wrap or Hat.Kerchief or Hat.Hood => Hat.Wreath,
                    Hat.TopHat or Hat.Bicorne or Hat.Souwester => Hat.Plumed,
                    Hat.Cap or Hat.Bobble or Hat.Goggles or Hat.Nightcap => Hat.Boater,
                    Hat.Beret or Hat.Earmuffs or Hat.Toque => Hat.Bowler,
                    Hat.Turban or Hat.Weathervane or Hat.Horns or Hat.Pointed => Hat,
                    _ => Hat.TopHat,
                },
        };
}
