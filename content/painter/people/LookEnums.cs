/*
 * Names the choices a Look is put together from, along with Mood, Pose and Piece, which Look does
 * not store. No member has an explicit number, so the first in each list is zero and is what a
 * Look property holds when nobody sets it. That makes the order matter: a new first member would
 * change the look of performers that leave the property out.
 */
namespace Korvane.Painter;

enum Mood
{
    Normal,
    Happy,
    Sad,
    Shocked,
    Hurt,
    Blink,
}

enum Pose
{
    Stand,
    Strike,
}

enum Temper
{
    Warm,
    Grumpy,
    Proud,
    Cheeky,
    Gloomy,
    Brave,
}

enum Face
{
    Round,
    Pear,
    Long,
    Square,
    Heart,
}

enum Nose
{
    Button,
    Beak,
    Potato,
    Dot,
}

enum Eyes
{
    Oval,
    Dot,
    Sleepy,
    Lashes,
}

enum Hair
{
    Bob,
    Long,
    Tower,
    Messy,
    Curls,
    Braids,
    Tail,
    Bald,
    Curtain,
    Bun,
    Cloud,
    Pigtails,
    Swept,
    Quiff,
    Crop,
    Wings,
}

/// <summary>
/// None comes first, so an unset hat is no hat. A hat added here without an arm in
/// Look.InOtherOutfit turns into TopHat there.
/// </summary>
enum Hat
{
    None,
    Souwester,
    Bicorne,
    Wrap,
    PaperBoat,
    Wreath,
    TopHat,
    Beret,
    Candles,
    Cap,
    Bobble,
    Toque,
    Goggles,
    Plumed,
    Pointed,
    Kerchief,
    Mortarboard,
    Bowler,
    Boater,
    Nightcap,
    Helmet,
    Hood,
    Turban,
    Weathervane,
    Earmuffs,
    HeadMirror,
    Horns,
}

enum Beard
{
    None,
    Full,
    Moustache,
    Goatee,
}

/// <summary>
/// There is no None here: a Look with no dress set wears Raincoat. A new dress falls to Robe in
/// Look.InOtherOutfit until it gets an arm.
/// </summary>
enum Dress
{
    Raincoat,
    Captain,
    Gown,
    Tunic,
    Longcoat,
    Apron,
    Robe,
    Tailcoat,
    Jumper,
    Doublet,
    Tutu,
    Poncho,
    DivingSuit,
    Skirt,
}

enum Neck
{
    None,
    Scarf,
    Ruff,
    Bow,
    Cravat,
    Shawl,
}

/// <summary>A weapon, and with it the way it is held.</summary>
enum Prop
{
    LampGlaive,
    Concertina,
    Rapier,
    DrumKnives,
    Cello,
    Swordfish,
    Umbrella,
    Bell,
}

/// <summary>A thing of one's own that takes the place of the usual <see cref="Prop"/>.</summary>
enum Tool
{
    Usual,
    Snuffer,
    Beacon,
    Oar,
    Net,
    LampTree,
    Gavel,
    Stamp,
    GreatBell,
    ThunderSheet,
    Anchor,
    Gazette,
    WoodenSword,
    LongRose,
    Sabre,
    Needle,
    Quill,
    FurledUmbrella,
    TuningFork,
    BlownUmbrella,
    PaperParasol,
    BatParasol,
    Duster,
    Washtub,
    DoubleBass,
    MoonHarp,
    HalfCello,
    Foghorn,
    Organ,
    Cake,
}

enum Feet
{
    Apart,
    Wide,
    Turned,
    Stride,
    Shy,
    Crossed,
    OneLeg,
    Stilts,
}

enum Back
{
    None,
    Cape,
    Hose,
}

enum Pet
{
    None,
    Cat,
    Gull,
    Crab,
    Raven,
}

enum Cloth
{
    Plain,
    Stripes,
    Dots,
    Waves,
    Checks,
    Stars,
}

enum Stance
{
    Hip,
    Wave,
    Easy,
    Heart,
    Carry,
}

enum Piece
{
    Shadow,
    HairBehind,
    Legs,
    Body,
    LeftArm,
    RightArm,
    Head,
    Held,
    Companion,
}
