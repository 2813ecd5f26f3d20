# Sourced by the commands in the project's root: makes sure that this machine has what the game needs.

set -eu
cd "$(dirname "${BASH_SOURCE[0]}")/.."
# Without ICU, which a bare system lacks and the game doesn't need, the SDK only starts when it is told to do without.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

fail() {
	printf '%s\n' "$1" >&2
	exit 1
}

# An older one fails here, too, since the project asks for this one.
dotnet --version >/dev/null 2>&1 || fail "The .NET 10 SDK is missing. Please install it from https://dotnet.microsoft.com/download and open a new terminal."

# Programs that start without this command look for .NET in its usual place only.
[ -n "${DOTNET_ROOT:-}" ] || export DOTNET_ROOT=$(dotnet --list-sdks | sed -n '$s/.*\[\(.*\).sdk].*/\1/p')

has_library() {
	PATH="$PATH:/usr/sbin:/sbin" ldconfig -p 2>/dev/null | grep -q "$1"
}

# Installs what is missing where that is allowed, else tells how.
install_missing() {
	[ "$(uname -s)" = Linux ] || return 0
	# Each file that has to be there, and the package of Debian that has it.
	local missing=() debian=() pair
	for pair in libGL.so.1='libgl1, libgl1-mesa-dri' libX11.so.6=libx11-6 libXrandr.so.2=libxrandr2 libXi.so.6=libxi6 \
		libXcursor.so.1=libxcursor1 libXinerama.so.1=libxinerama1 'libasound.so.2=libasound2t64 | libasound2' \
		'libssl.so.3=libssl3t64 | libssl3'; do
		has_library "${pair%%=*}" || { missing+=("${pair%%=*}") && debian+=("${pair#*=}"); }
	done
	[ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || command -v Xvfb >/dev/null || { missing+=(Xvfb) && debian+=(xvfb); }
	find /usr/share/fonts /usr/local/share/fonts "$HOME/.local/share/fonts" "$HOME/.fonts" \
		-iname 'DotGothic16*' 2>/dev/null | grep -q . || { missing+=(DotGothic16-Regular.ttf) && debian+=(fonts-dotgothic16); }
	# A bare Debian can't download packages of .NET without these.
	! command -v apt-get >/dev/null || [ -e /etc/ssl/certs/ca-certificates.crt ] || { missing+=(certificates) && debian+=(ca-certificates); }
	[ ${#missing[@]} -gt 0 ] || return 0

	command -v apt-get >/dev/null || fail "Please install the packages that have these files: ${missing[*]}
On Fedora, sudo dnf install '*/FILE' finds each of them. A font may also be put into ~/.local/share/fonts."
	local list output as_root=()
	list=$(printf '%s, ' "${debian[@]}")
	list=${list%, }
	[ "$(id -u)" = 0 ] || as_root=(sudo -n)
	if "${as_root[@]}" true 2>/dev/null; then
		echo "Installing $list"
		# Unlike "install", "satisfy" takes alternatives: some packages have other names in newer systems.
		# A system that has just started may hold its lists for a while.
		output=$(for _ in {1..30}; do
			"${as_root[@]}" apt-get update 2>&1 && break
			sleep 5
		done && "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive \
			apt-get satisfy -y --no-install-recommends -o DPkg::Lock::Timeout=300 "$list" 2>&1) && return 0
		printf '%s\n' "$output" >&2
	fi
	fail "Some packages are missing. Please install them with
	sudo apt-get update && sudo apt-get satisfy '$list'"
}

# Gives the commands that follow a display; a virtual one lasts until this shell ends.
start_display() {
	[ "$(uname -s)" = Linux ] && [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || return 0
	local number
	exec {number}< <(exec Xvfb -displayfd 1 -screen 0 1920x1200x24 -nolisten tcp 2>/dev/null)
	display_process=$!
	trap stop_display EXIT
	read -r -t 60 DISPLAY <&"$number" || fail "The virtual display did not start."
	export DISPLAY=":$DISPLAY"
}

stop_display() {
	[ -z "${display_process:-}" ] || kill "$display_process" 2>/dev/null || true
}

# Builds or publishes quietly, and shows only what is wrong. Of what is no mistake, only the game's content has anything worth knowing.
compile() {
	local output
	[ -d src/Host/obj ] || echo "Building for the first time, which takes some minutes"
	if output=$(dotnet "$1" --nologo -v quiet -clp:NoSummary "${@:2}" 2>&1); then
		output=$(grep 'warning CONTENT' <<<"$output" || true)
		[ -z "$output" ] || tidy "$output"
		return
	fi
	# What the package manager says when it can't reach its server.
	[[ $output != *NU1301* ]] || fail "The first build needs a network, to get the libraries that the game uses."
	fail "$(tidy "$output")"
}

# Each message comes with the project that it came up in, and as often as there are such projects.
tidy() {
	local kind='(error|warning CONTENT) ?: '
	sed -E "s/ \[[^][]*proj\]\$//; s/^([^(]*)\(([0-9]+)\): $kind/\1:\2: /; s/^([^: ]+) ?: $kind/\1: /" <<<"${1//"$PWD/"/}" | awk '/^Build FAILED/ { exit } NF && !told[$0]++'
}

# The folder of the project that a script plays.
program_of() {
	local command='' folder=''
	[ ! -r "$1" ] || read -r command folder <"$1" || true
	[ "$command" = program ] || folder=src/Desktop
	printf '%s\n' "$folder"
}

# Runs what was built in a project's folder.
run() {
	local program
	program=$(echo "$1"/bin/Release/net10.0/*.runtimeconfig.json)
	dotnet "${program%.runtimeconfig.json}.dll" "${@:2}"
}

# Plays a script through all of its restarts, each of which takes a process of its own.
play_script() {
	local folder last restarts
	folder=$(program_of "$1")
	last=$(grep -cs '^restart' "$1" || true)
	for restarts in $(seq 0 "${last:-0}"); do
		run "$folder" --restarts "$restarts" "${@:2}" || return
	done
}
