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
}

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
}

enum Beard
{
    None,
    Full,
    Moustache,
    Goatee,
}

enum Dress
{
    Raincoat,
    Captain,
    Gown,
    Tunic,
    Longcoat,
    Apron,
    Robe,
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
